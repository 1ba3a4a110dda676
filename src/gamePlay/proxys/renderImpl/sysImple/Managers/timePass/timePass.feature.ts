import { feature } from '#game';
import { TimeZLDerive } from './TimeZLDerive';
import { TimeZLManager } from './TimeZLManager';

/** Rewards: passes that run for some weeks, with tasks of the day and the week. */
export default feature({
  managers: { timeZLManager: TimeZLManager, timeZLDerive: TimeZLDerive },
  pages: {
    rewardManager: [
      { manager: TimeZLManager, tab: 7, label: '限时' },
      { manager: TimeZLDerive, tab: 8, label: '听潮' },
    ],
  },
});
