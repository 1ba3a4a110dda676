import { SysRef } from '#game';
import { FindGodRewardPanel } from './FindGodRewardPanel';
import { FindGodScorePanel } from './FindGodScorePanel';

export default {
  FindGodManager: () => {
    SysRef.findGodAct.jumpToBottomView(24, 54);
    return SysRef.findGodManager;
  },
  FindGodScorePanel: () => FindGodScorePanel.getMe().open('积分奖励'),
  FindGodRewardPanel: () => FindGodRewardPanel.getMe().open('充值奖励'),
};
