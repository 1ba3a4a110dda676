/*
 * Opens the window of passes at the first hero pass.
 */
import { RewardType, SysRef } from '#game';

export default { CardRewardManager: () => SysRef.rewardManager.openMeByZhanLingType(RewardType.CARD_REWARD) };
