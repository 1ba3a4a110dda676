/** Where something stands on the hill of ranks, and how large. */
interface Spot {
  readonly x: number;
  readonly y: number;
  readonly size: number;
  readonly alpha: number;
}

const spot = (x: number, y: number, size: number, alpha = 1): Spot => ({ x, y, size, alpha });

/** Of arches, from the one that was left behind, at -1, to the one that nobody sees yet. */
export const ARCHES = [
  spot(-190, 900, 1),
  spot(128, 712, 0.84),
  spot(546, 604, 1),
  spot(222, 432, 0.68),
  spot(512, 322, 0.5),
  spot(440, 268, 0.2, 0),
];
/** Of somebody who stands in them. */
export const GATES = [
  spot(-190, 900, 0.58),
  spot(128, 710, 0.49),
  spot(546, 602, 0.58),
  spot(222, 431, 0.39),
  spot(512, 321, 0.29),
  spot(440, 268, 0.12, 0),
];
/** Of somebody who waits on the stair behind each. */
export const STAIRS = [
  spot(-160, 960, 1),
  spot(390, 730, 0.88),
  spot(404, 524, 0.58),
  spot(400, 386, 0.4),
  spot(446, 290, 0.2, 0),
];
/** Heights between which the flight behind each leads up. */
export const FLIGHTS = [
  [728, 606],
  [600, 434],
  [432, 324],
] as const;

export const between = (from: number, to: number, share: number): number => from + (to - from) * share;

export const mix = (from: Spot, to: Spot, share: number): Spot =>
  spot(
    between(from.x, to.x, share),
    between(from.y, to.y, share),
    between(from.size, to.size, share),
    between(from.alpha, to.alpha, share),
  );

/** `at` counts arches from the front one; things move evenly from seat to seat. */
export function seatAt(spots: readonly Spot[], at: number): Spot {
  const place = Math.max(0, Math.min(spots.length - 1, at + 1));
  const seat = Math.min(spots.length - 2, Math.floor(place));
  return mix(spots[seat], spots[seat + 1], place - seat);
}
