import { getLocalText } from './localText';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86400;

/** How long ago, by seconds; at least a minute. */
export function agoText(seconds: number): string {
  if (seconds >= DAY) return getLocalText(1886 /* &0&天前 */, [Math.floor(seconds / DAY)]);
  if (seconds >= HOUR) return getLocalText(1885 /* &0&小时前 */, [Math.floor(seconds / HOUR)]);
  return getLocalText(1884 /* &0&分钟前 */, [Math.max(1, Math.floor(seconds / MINUTE))]);
}
