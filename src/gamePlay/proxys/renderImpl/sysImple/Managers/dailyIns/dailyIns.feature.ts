import { feature } from '#game';
import { DailyInsField } from './DailyInsField';
import { DailyInsManager } from './DailyInsManager';

/** Battles: daily dungeons (每日试炼), won once and then swept every day. */
export default feature({
  managers: { dailyInsManager: DailyInsManager, dailyInsField: DailyInsField },
  redDots: ['INS', 'DAILY_INS'],
});
