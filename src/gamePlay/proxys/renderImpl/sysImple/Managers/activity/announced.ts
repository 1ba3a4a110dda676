import type { ActivityMainTpl } from '#game';

const DAY = 86_400_000;

/** When an activity is announced, runs, and is over, in ms. */
export interface Span {
  readonly start: number;
  readonly end: number;
}

/** What the server says of its own age. */
interface ServerAge {
  /** When its first day began, in ms. */
  readonly opened: number;
  /** 1 on that day. */
  readonly day: number;
}

/** "2026-12-24 10:00" in the server's time, by a function that knows that. */
type ReadDate = (text: string) => number;

/** When the first run of an activity is; null for those that wait for the server to grow older. */
export function spanOf(
  { openDay, startTime, stayTime }: Pick<ActivityMainTpl, 'openDay' | 'startTime' | 'stayTime'>,
  { day, opened }: ServerAge,
  read: ReadDate,
): Span | null {
  if (startTime && day <= openDay) return null;
  const start = startTime ? read(startTime) : opened + openDay * DAY;
  // Without a day of its own it comes and goes as the server likes.
  const days = startTime || openDay ? stayTime : 0;
  return Number.isNaN(start) ? null : { start, end: start + days * DAY };
}

/** Whether it is announced: so many days before it starts. */
export const isAhead = ({ start }: Span, days: number, now: number): boolean =>
  now < start && now >= start - days * DAY;

export const isOn = ({ end, start }: Span, now: number): boolean => now >= start && now < end;
