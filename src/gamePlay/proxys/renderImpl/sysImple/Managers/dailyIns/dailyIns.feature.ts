import { feature } from '#game';
import { DailyInsField } from './DailyInsField';
import { DailyInsManager } from './DailyInsManager';

export default feature({
  managers: { dailyInsManager: DailyInsManager, dailyInsField: DailyInsField },
  redDots: ['INS', 'DAILY_INS'],
});
