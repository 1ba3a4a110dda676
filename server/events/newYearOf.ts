const DAY = 86_400_000;
/** Days of a year among which the New Year falls, from 0. */
const EARLIEST = 20;
const LATEST = 51;
const inMoons = new Intl.DateTimeFormat('en-u-ca-chinese', { month: 'numeric', day: 'numeric', timeZone: 'UTC' });

const known = new Map<number, number>([
  // The moon is new within minutes of midnight, and calendars of many systems take the wrong day.
  [2027, Date.UTC(2027, 1, 6) / DAY],
  [2030, Date.UTC(2030, 1, 3) / DAY],
]);

/** The day of the New Year by the moon, in the year of a day. */
export function newYearOf(day: number): number {
  const year = new Date(day * DAY).getUTCFullYear();
  const found = known.get(year) ?? find(Date.UTC(year, 0) / DAY);
  known.set(year, found);
  return found;
}

function find(first: number): number {
  for (let day = first + EARLIEST; day < first + LATEST; day++) if (inMoons.format(day * DAY) === '1/1') return day;
  return first + LATEST;
}
