/** What "13.15" asks for. */
export const GemInfoType = { FIGHT: 1, REQ_CHAPTERRWD: 2, REQ_STARRWD: 3, REQ_DAILYRWD: 4 } as const;

/** What "28.157" asks for. */
export const PassageAsk = { OP_FIGHT: 0, OP_STAR: 1 } as const;

/** Stages of a chapter. */
export const STAGES = 6;
/** Stars of a stage. */
export const MOST = 3;

/** Heroes that a mode of the passage lets in. */
export const heroesIn = (mode: number): number => [1, 3][mode - 1] ?? 6;

/** So many of them at most, the strongest first. */
export const strongest = <T extends { readonly Cp: number }>(heroes: readonly T[], count: number): T[] =>
  heroes.toSorted((a, b) => b.Cp - a.Cp).slice(0, count);

/** Stars that open a chest; each group of chests is on view until it is empty. */
export interface StarRow {
  readonly need: number;
  readonly group: number;
  readonly rwd: string;
}

/** The group with the first chest that is still shut; the last one when all are empty. */
export function shownChests<T extends StarRow>(rows: readonly T[], claimed: readonly number[]): readonly T[] {
  const group = (rows.find(({ need }) => !claimed.includes(need)) ?? rows.at(-1))?.group;
  return rows.filter((row) => row.group === group);
}

/** How full the bar below the chests is: it reaches the middle of each with its stars. `before` is the last chest of the group before. */
export function barOf(needs: readonly number[], stars: number, before = 0): number {
  const next = needs.findIndex((need) => stars < need);
  if (next < 0) return 1;
  const from = needs[next - 1] ?? before;
  const share = Math.max(0, stars - from) / (needs[next] - from);
  return (next ? next - 0.5 + share : share / 2) / needs.length;
}
