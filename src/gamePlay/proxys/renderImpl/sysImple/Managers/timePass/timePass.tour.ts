/*
 * Brings two pass pages into a state worth looking at: one opens after points are received by
 * pretence, the other moves on to its second tab.
 */
import { RewardType, SysRef, UtilTool, WealthType } from '#game';
import { until } from '#test/walk/waiting';

export default {
  /** With two rows to claim. */
  TimeZLManager: () => {
    UtilTool.fakeReceive('2.2', { type: WealthType.TIME_ZL_POINT, finalValue: 320, changed: 310 });
    SysRef.rewardManager.openMeByZhanLingType(RewardType.LIMIT);
  },
  /** At its tasks. */
  TimeZLDerive: async () => {
    const { rewardManager, timeZLDerive } = SysRef;
    rewardManager.openMeByZhanLingType(RewardType.LIMIT2);
    // The tab can be chosen only when the page is open and has its view.
    await until(() => timeZLDerive.isOpen);
    timeZLDerive.uiLoader!.view!.tabContentType.selectedIndex = 1;
  },
};
