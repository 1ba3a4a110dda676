import { feature } from '#game';
import { TimeZLDerive } from './TimeZLDerive';
import { TimeZLManager } from './TimeZLManager';

export default feature({
  managers: { timeZLManager: TimeZLManager, timeZLDerive: TimeZLDerive },
  pages: {
    rewardManager: [
      { manager: TimeZLManager, tab: 7, label: '限时' },
      { manager: TimeZLDerive, tab: 8, label: '听潮' },
    ],
  },
});
