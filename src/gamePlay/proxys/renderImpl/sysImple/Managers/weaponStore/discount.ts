import type { ServerDate } from '#game';
import { GamePlayTpl } from '#game';

/** A flag for each day of the week, Monday first. */
const DAYS = [813, 814, 815, 816, 817, 818, 819]; // 神兵阁周一优惠（1是）、神兵阁周二优惠（1是）、神兵阁周三优惠（1是）、神兵阁周四优惠（1是）、神兵阁周五优惠（1是）、神兵阁周六优惠（1是）、神兵阁周日优惠（1是）
const CHEAP_TEN = 811; // 神兵阁优惠日开十次用几个道具
const DAY = 86_400;

/** From Monday, 1, to Sunday, 7. */
export const dayOfWeek = ({ weekday }: ServerDate): number => weekday || 7;

/** How many keys ten openings take, and how many ms that lasts. */
export function discountAt(now: ServerDate): { readonly keys: number; readonly rest: number } {
  const flags = DAYS.map((id) => GamePlayTpl.queryValueByID(id) === 1);
  const first = flags.indexOf(true) + 1;
  const last = first + flags.filter(Boolean).length - 1;
  const today = dayOfWeek(now);
  if (!first || today < first || today > last) return { keys: 10, rest: 0 };
  const seconds = 3600 * now.hour + 60 * now.minute + now.second;
  return { keys: GamePlayTpl.queryValueByID(CHEAP_TEN), rest: 1000 * (DAY * (last - today + 1) - seconds) };
}
