import { ServerDate } from '../ServerDate';

const two = (number: number): string => `${number}`.padStart(2, '0');

/** Fills "[yy]", "[hh]", "[day]" and the like. Durations are moments after 1970, written with `utcTime`. */
export function formatTime(format: string, moment: Date | ServerDate, utcTime = false): string {
  const ms = Number(moment);
  const date = utcTime ? new Date(ms) : new Date(ms + ServerDate.zone * 3_600_000);
  return format.replace(/\[(\w+)\]/g, (token, name: string) => {
    const read = Object.hasOwn(TOKENS, name) ? TOKENS[name] : null;
    return read ? `${read(date, ms)}` : token;
  });
}

/** The same for so many ms, of which the largest unit takes all: a minute written as "[s]" is 60, not 0. */
export function formatDuration(format: string, ms: number): string {
  const largest = WHOLE.test(format) ? undefined : UNITS.find(([tokens]) => format.search(tokens) >= 0);
  if (!largest) return formatTime(format, new ServerDate(ms), true);
  const [tokens, size] = largest;
  const count = `${Math.floor(ms / size)}`;
  const counted = format.replace(tokens, (token) => count.padStart(token.length - '[]'.length, '0'));
  return formatTime(counted, new ServerDate(ms), true);
}

/** Tokens that count all there is by themselves, or name a date. */
const WHOLE = /\[(yy|momo|mo|dd|day|hour|hourhour|minute)\]/;

const UNITS = [
  [/\[hh?\]/g, 3_600_000],
  [/\[mm?\]/g, 60_000],
  [/\[ss?\]/g, 1000],
] as const;

const TOKENS: Readonly<Record<string, (date: Date, ms: number) => string | number>> = {
  yy: (date) => date.getUTCFullYear(),
  momo: (date) => two(date.getUTCMonth() + 1),
  mo: (date) => date.getUTCMonth() + 1,
  dd: (date) => date.getUTCDate(),
  hh: (date) => two(date.getUTCHours()),
  h: (date) => date.getUTCHours(),
  mm: (date) => two(date.getUTCMinutes()),
  m: (date) => date.getUTCMinutes(),
  ss: (date) => two(date.getUTCSeconds()),
  s: (date) => date.getUTCSeconds(),
  day: (_, ms) => Math.floor(ms / 86_400_000),
  hour: (_, ms) => Math.floor(ms / 3_600_000),
  hourhour: (_, ms) => two(Math.floor(ms / 3_600_000)),
  minute: (_, ms) => Math.floor(ms / 60_000),
};
