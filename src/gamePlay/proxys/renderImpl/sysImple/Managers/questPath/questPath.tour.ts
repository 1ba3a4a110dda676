import { SysRef } from '#game';
import { pause, until } from '#test/walk/waiting';
import { FindGodRewardPanel } from './FindGodRewardPanel';
import { FindGodScorePanel } from './FindGodScorePanel';

export default {
  FindGodManager: async () => {
    SysRef.findGodAct.jumpToBottomView(24, 54);
    await until(() => SysRef.findGodManager.isOpen);
    await pause(500);
    // On the way to the fourth find: the prints light up one after the other.
    SysRef.findGodManager.setPanelData({ resVal: 17, rmbVal: 0, dayVal: 0, tasks: [] });
    await pause(1500);
    return SysRef.findGodManager;
  },
  FindGodScorePanel: () => FindGodScorePanel.getMe().open('积分奖励'),
  FindGodRewardPanel: () => FindGodRewardPanel.getMe().open('充值奖励'),
};
