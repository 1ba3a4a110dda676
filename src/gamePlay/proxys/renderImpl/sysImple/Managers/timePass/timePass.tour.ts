import { RewardType, SysRef } from '#game';
import { until } from '#test/walk/waiting';

export default {
  TimeZLManager: () => SysRef.rewardManager.openMeByZhanLingType(RewardType.LIMIT),
  /** At its tasks. */
  TimeZLDerive: async () => {
    const { rewardManager, timeZLDerive } = SysRef;
    rewardManager.openMeByZhanLingType(RewardType.LIMIT2);
    await until(() => timeZLDerive.isOpen);
    timeZLDerive.uiLoader!.view!.tabContentType.selectedIndex = 1;
  },
};
