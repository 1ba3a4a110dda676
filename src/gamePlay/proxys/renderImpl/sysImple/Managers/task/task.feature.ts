import { feature } from '#game';
import { AdTipPanel } from './AdTipPanel';
import { DailyTaskManager } from './DailyTaskManager';

declare module '#game' {
  interface LocalNotices {
    /** Achievements have gone on, or were claimed. */
    updateActInfo: null;
  }
}

/** Rewards: daily and weekly tasks (任务), and achievements. */
export default feature({
  managers: { dailyTaskManager: DailyTaskManager, adTipPanel: AdTipPanel },
  redDots: ['DAILY_TASK_TAB_1', 'DAILY_TASK_TAB_2', 'DAILY_TASK_TAB_3'],
});
