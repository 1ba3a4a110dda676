import { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { Period } from './Ware';

/** Ms until limits of this kind begin anew; 0 for those that never do. */
export function restOfPeriod(period: number): number {
  const { now } = Time;
  const today = now.startOfDay();
  if (period === Period.DAY) return today.addDays(1).ms - now.ms;
  if (period === Period.WEEK) return today.addDays(7 - ((today.weekday + 6) % 7)).ms - now.ms;
  return period === Period.MONTH ? ServerDate.of(now.year, now.month + 1).ms - now.ms : 0;
}
