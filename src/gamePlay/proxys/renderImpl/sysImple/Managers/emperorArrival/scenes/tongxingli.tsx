import { HuangZuJiangLinGrowthGiftCell } from '#classes';
import { GrowthPage } from '#scenes/_growthPage';
import { TierGift } from '#scenes/_starGift';

/** Gifts for the stars of heroes who may arrive. */
export default (
  <GrowthPage
    title="同行礼"
    name="labKingRewName"
    star="labKingRew"
    list="list"
    many
    stage={<TierGift as={HuangZuJiangLinGrowthGiftCell} />}
  />
);
