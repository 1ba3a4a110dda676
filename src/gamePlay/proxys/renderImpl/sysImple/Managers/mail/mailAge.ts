import { StrTools } from '#game';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86400;

/** How long ago, by seconds; at least a minute. */
export function mailAge(seconds: number): string {
  if (seconds >= DAY) return StrTools.getLocalText(1886, [Math.floor(seconds / DAY)]);
  if (seconds >= HOUR) return StrTools.getLocalText(1885, [Math.floor(seconds / HOUR)]);
  return StrTools.getLocalText(1884, [Math.max(1, Math.floor(seconds / MINUTE))]);
}
