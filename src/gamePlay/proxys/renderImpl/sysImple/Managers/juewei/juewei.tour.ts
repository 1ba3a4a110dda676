/*
 * Opens two windows with fixed data: the reward tracks at type 29, and the rise from rank 15 to
 * 16.
 */
import { SysRef } from '#game';
import { JueweiTpl } from './JueweiTpl';
import { JueweiUpTip } from './JueweiUpTip';

export default {
  RewardZhuManager: () => SysRef.rewardZhuManager.showMe({ openRewardType: 29 }),
  JueweiUpTip: () =>
    JueweiUpTip.getMe().open({
      oldTpl: JueweiTpl.of(15)!,
      newTpl: JueweiTpl.of(16)!,
      rewardInfo: SysRef.jueweiManager.getRewardInfoByLevel(16),
    }),
};
