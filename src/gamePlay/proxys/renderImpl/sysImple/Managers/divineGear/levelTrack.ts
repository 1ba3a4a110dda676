const CELLS = 10;
const tierOf = (level: number): number => (level >= 2 * CELLS ? 2 : level >= CELLS ? 1 : 0);
const cellOf = (level: number): number => level - CELLS * tierOf(level);

/** By tier: reached now, never reached, and lost again. */
const states = [
  ['1', '0', '3'],
  ['2', '1', '4'],
  ['5', '2', '4'],
] as const;

/** The ten cells of the track: full ones of a tier lie under those of the next. */
export function levelTrack(level: number, highest: number): string[] {
  const now = cellOf(level);
  const before = cellOf(highest);
  const [reached, never, lost] = states[tierOf(level)];
  return Array.from({ length: CELLS }, (_, i) => (i < now ? reached : i >= before ? never : lost));
}
