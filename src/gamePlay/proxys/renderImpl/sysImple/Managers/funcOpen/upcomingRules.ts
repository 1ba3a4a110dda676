import type { UpcomingTpl } from './UpcomingTpl';

const DURING = 2;
const WEEK = 7 * 86_400_000;
/** Some begin before the week does, or go on after it. */
const WEEKS = [-WEEK, 0, WEEK];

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
  const untilIfBegunAt = (start: number): number | null => {
    const isDuring = row.type === DURING;
    const from = isDuring ? start : start - row.beforeTime;
    const until = isDuring ? Math.min(start + row.duringTime, end) : start;
    return from <= now && now < until ? until : null;
  };
  if (begins !== undefined) return untilIfBegunAt(begins);
  for (const time of row.startTimeFromWeek)
    for (const week of WEEKS) {
      const until = untilIfBegunAt(monday + week + time);
      if (until !== null) return until;
    }
  for (const midnight of midnights)
    for (const time of row.startTimeFromSeason) {
      const until = untilIfBegunAt(midnight + time);
      if (until !== null) return until;
    }
  return null;
}
