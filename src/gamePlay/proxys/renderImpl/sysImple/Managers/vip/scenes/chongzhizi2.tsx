import { VipWelfareCell } from '#classes';
import { Caption, place } from '#kit';
import { VipRewards } from './_vipReward';

/** What the player's VIP level gives every day. */
export default (
  <VipRewards
    title="每日福利"
    art="belfry_4001"
    words="每天都有一份，芦花替你盖着。"
    as={VipWelfareCell}
    list="listVip"
    more={
      <picture name="pouch" {...place(330, 18, 120, 128)} anchorX={0.5} anchorY={0.5}>
        <Caption name="level" {...place(0, 62, 120, 44)} size="title" />
      </picture>
    }
  />
);
