import { VipNewGiftCell } from '#classes';
import { VipRewards } from './_vipReward';

/** What each VIP level gives once. */
export default (
  <VipRewards
    title="等级礼包"
    art="skySail_2010"
    words="升一级，靠一次岸，卸一船礼。"
    as={VipNewGiftCell}
    list="listRwds"
  />
);
