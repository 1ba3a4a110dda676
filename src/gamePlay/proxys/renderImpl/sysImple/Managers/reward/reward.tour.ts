import { RewardBuy, RewardBuyNonShortlyAward, RewardTpl, RewardType } from '#game';

const offer = () => RewardTpl.queryByID(RewardType.DAILY_REWARD)!;

export default {
  RewardBuy: () => RewardBuy.getMe().showMe(offer()),
  RewardBuyNonShortlyAward: () => RewardBuyNonShortlyAward.getMe().showMe(offer()),
  RewardBuyTip: () => RewardType.showBuyTips(RewardType.DAILY_REWARD, 100, '购买100日课令分'),
};
