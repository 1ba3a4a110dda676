import { record, VCus } from '#game';

/** A pack that is offered for a while when the player has come so far. */
export class HitRwdTpl extends record('mydb_qiyulibao_tbl', {
  id: '序号|d',
  /** Seconds. */
  duration: '持续时间|d',
  /** Yuan. */
  price: '礼包价格|d',
  percent: '返利比|d',
  val: '触发值|d',
  type: '触发类型|d',
  actID: '礼包id|d',
  desc: '礼包说明|s',
  name: '礼包名称|s',
  rwd: ['奖励道具|s', VCus.splitAsItems],
  rechargeID: '充值档位id|d',
  /** Where it may open by itself: a `HitRwdPlace`. */
  open: '弹出位置|d',
  showEff: '是否触发超值特效|d',
}) {}

export const HitRwdPlace = { HOME: 1, AFTER_BATTLE: 2, AFTER_DEFEAT: 3, AFTER_DRAW: 4 } as const;
