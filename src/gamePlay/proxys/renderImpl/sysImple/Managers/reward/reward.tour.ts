import type { ManagerBase } from '#game';
import { neighboursOf, RewardBuy, RewardBuyNonShortlyAward, RewardTpl, RewardType, SysRef } from '#game';
import { OpRwdChoosePanel } from './OpRwdChoosePanel';

const offer = () => RewardTpl.queryByID(RewardType.DAILY_REWARD)!;

export default {
  FashionReward: () => SysRef.rewardManager.openMeByZhanLingType(RewardType.FASHION_REWARD),
  OptionReward: () => SysRef.rewardManager.openMeByZhanLingType(RewardType.OP_REWARD),
  OpRwdChoosePanel: () => OpRwdChoosePanel.getMe().showMe(1, '四季', RewardType.OP_REWARD),
  /** Features have passes of this kind: that of the tower stands for them. */
  RewardNonActivityBaseManager: () => {
    const { lianyuPass } = neighboursOf<{ readonly lianyuPass?: ManagerBase }>();
    lianyuPass?.openMe();
    return lianyuPass;
  },
  RewardBuy: () => RewardBuy.getMe().showMe(offer()),
  RewardBuyNonShortlyAward: () => RewardBuyNonShortlyAward.getMe().showMe(offer()),
  RewardBuyTip: () => RewardType.showBuyTips(RewardType.DAILY_REWARD, 100, '购买100日课令分', []),
};
