import { feature } from '#game';
import { DailyTaskManager } from './DailyTaskManager';

declare module '#game' {
  interface LocalNotices {
    /** Achievements have gone on, or were claimed. */
    updateActInfo: null;
  }
}

export default feature({ managers: { dailyTaskManager: DailyTaskManager } });
