import { VipWelfareCell } from '#classes';
import { VipRewards } from './_vipReward';

/** What the player's VIP level gives every day. */
export default (
  <VipRewards title="每日福利" art="reeds" words="每天都有一份，芦花替你盖着。" as={VipWelfareCell} list="listVip" />
);
