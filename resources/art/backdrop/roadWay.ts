export type Spot = readonly [number, number];
/** The way, from the reader's feet to the shrine; every print lies on it. */
const way: Spot[] = [
  [-70, 690],
  [118, 652],
  [290, 664],
  [470, 650],
  [640, 596],
  [676, 540],
  [560, 506],
  [420, 510],
  [200, 462],
  [118, 406],
  [196, 356],
  [330, 340],
  [420, 306],
];
export const path = way.slice(0, -1).flatMap((_, i) => {
  const spot = (k: number) => way[Math.max(0, Math.min(way.length - 1, k))]!;
  const b = spot(i - 1);
  const s = spot(i);
  const e = spot(i + 1);
  const a = spot(i + 2);
  return Array.from({ length: 24 }, (_, k): Spot => {
    const t = k / 24;
    const one = (n: 0 | 1) =>
      0.5 *
      (2 * s[n] +
        (e[n] - b[n]) * t +
        (2 * b[n] - 5 * s[n] + 4 * e[n] - a[n]) * t * t +
        (3 * s[n] - b[n] - 3 * e[n] + a[n]) * t ** 3);
    return [one(0), one(1)];
  });
});
/** How large things are at this height. */
export const far = (y: number) => 0.36 + ((y - 300) / 380) * 0.78;
/** How far along the way the six gifts lie, as indices into `path`. */
const marks = [1, 2, 3, 4, 8, 12].map((i) => i * 24);
/** Prints up to each of the six finds. */
export const counts = [5, 10, 15, 20, 26, 32];
const lengths: number[] = [0];
for (const [i, [x, y]] of path.entries())
  if (i) lengths.push(lengths[i - 1]! + Math.hypot(x - path[i - 1]![0], (y - path[i - 1]![1]) * 1.6) / far(y));
const along = (share: number): [number, number, number] => {
  const i = Math.min(
    path.length - 2,
    Math.max(
      1,
      lengths.findIndex((length) => length >= share),
    ),
  );
  const [x, y] = path[i]!;
  const [bx, by] = path[i - 1]!;
  return [x, y, (Math.atan2(y - by, x - bx) * 180) / Math.PI];
};
/** Where each of 32 prints lies, and how it is turned. */
export const prints = counts.flatMap((count, k) => {
  const before = k ? counts[k - 1]! : 0;
  const from = k ? lengths[marks[k - 1]!]! : lengths[6]!;
  const to = lengths[Math.min(marks[k]!, path.length - 1)]!;
  return Array.from({ length: count - before }, (_, i) => along(from + ((to - from) * (i + 0.55)) / (count - before)));
});
