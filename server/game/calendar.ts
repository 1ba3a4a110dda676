const HOUR = 3600;
const DAY = 24 * HOUR;
/** Hours that the server's clock is before Greenwich time: its launch arguments say the same. */
const ZONE = 8;

/** The number of the day that a server second falls on. */
export const dayOf = (seconds: number): number => Math.floor((seconds + ZONE * HOUR) / DAY);

/** The first second of a day. */
export const beginOf = (day: number): number => day * DAY - ZONE * HOUR;

/** The number of a day's week. The first day of all was a Thursday. */
export const weekOf = (day: number): number => Math.floor((day + 3) / 7);

/** The first day of a day's week. */
export const mondayOf = (day: number): number => 7 * weekOf(day) - 3;

/** The server's date: ask for its UTC parts. */
export const dateOf = (seconds: number): Date => new Date((seconds + ZONE * HOUR) * 1000);

/** A second of the day, as people say it: "19点30分". */
export function clockOf(second: number): string {
  const minutes = Math.floor((second % HOUR) / 60);
  return `${Math.floor(second / HOUR)}点${minutes ? `${minutes}分` : ''}`;
}

/** From 0, Sunday. */
export const weekdayOf = (day: number): number => (day + 4) % 7;
