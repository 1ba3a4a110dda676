import { feature } from '#game';
import { AdTipPanel } from './AdTipPanel';
import { DailyTaskManager } from './DailyTaskManager';
import { MainTaskManager } from './MainTaskManager';

declare module '#game' {
  interface LocalNotices {
    /** Achievements have gone on, or were claimed. */
    updateActInfo: null;
  }
}

/** Rewards: daily and weekly tasks (任务), achievements, and the main tasks in the city. */
export default feature({
  managers: { dailyTaskManager: DailyTaskManager, mainTaskManager: MainTaskManager, adTipPanel: AdTipPanel },
  redDots: ['DAILY_TASK_TAB_1', 'DAILY_TASK_TAB_2', 'DAILY_TASK_TAB_3'],
});
