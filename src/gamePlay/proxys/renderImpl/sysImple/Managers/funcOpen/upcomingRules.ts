import type { UpcomingTpl } from './UpcomingTpl';

const DURING = 2;
const WEEK = 7 * 86_400_000;

type Times = Pick<UpcomingTpl, 'beforeTime' | 'duringTime' | 'startTimeFromSeason' | 'startTimeFromWeek' | 'type'>;

/** All in ms. */
export interface Seasons {
  readonly midnights: readonly number[];
  /** When the one that runs now ends, where it doesn't last until the next one. */
  readonly end?: number;
}

/**
 * When the announcement that shows now ends, which is also what it counts down to; null when none shows.
 * `begins` is what the function itself has told, in place of the table's times. All in ms.
 */
export function announcedUntil(
  row: Times,
  now: number,
  monday: number,
  begins?: number,
  { midnights, end = Number.POSITIVE_INFINITY }: Seasons = { midnights: [] },
): number | null {
  const weekly = row.startTimeFromWeek.map((time) => monday + time);
  // Some begin before the week does, or go on after it.
  const seasonal = midnights.flatMap((season) => row.startTimeFromSeason.map((time) => season + time));
  const starts =
    begins === undefined ? [...weekly.flatMap((time) => [time - WEEK, time, time + WEEK]), ...seasonal] : [begins];
  for (const start of starts) {
    const [from, until] =
      row.type === DURING ? [start, Math.min(start + row.duringTime, end)] : [start - row.beforeTime, start];
    if (from <= now && now < until) return until;
  }
  return null;
}
