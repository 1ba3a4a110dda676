import type { Cret, FellowGrid } from '#game';

/** A hero's or a monster's row, as a `FellowGrid` shows its head. */
export const headOf = (row: ReturnType<Cret['getTplInfo']>): FellowGrid['dataSource'] => ({
  templateInfo: { icon: row?.icon ?? '', quality: row?.quality ?? -1 },
});
