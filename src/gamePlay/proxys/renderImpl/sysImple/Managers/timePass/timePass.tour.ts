import { RewardType, SysRef } from '#game';

export default {
  TimeZLManager: () => SysRef.rewardManager.openMeByZhanLingType(RewardType.LIMIT),
  /** At its tasks. */
  TimeZLDerive: async () => {
    const { rewardManager, timeZLDerive } = SysRef;
    rewardManager.openMeByZhanLingType(RewardType.LIMIT2);
    while (!timeZLDerive.isOpen) await new Promise((done) => setTimeout(done, 100));
    timeZLDerive.uiLoader!.view!.tabContentType.selectedIndex = 1;
  },
};
