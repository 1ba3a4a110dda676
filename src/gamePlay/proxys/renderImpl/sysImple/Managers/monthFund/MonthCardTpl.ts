import { record, TplTable, VCus } from '#game';

/** A card that pays premium currency every day. */
export class MonthCardTpl extends record('mydb_yueka_tbl', {
  id: '索引|d',
  type: '类型|d',
  times: '累计激活次数|d',
  name: '对应名称|s',
  /** Of a day: what the card promises, and what the player gets. */
  ybShow: ['展示元宝数量|s', VCus.splitAsItems],
  ybGet: ['实际领取元宝数量|s', VCus.splitAsItems],
  /** At once. */
  rwds: ['购买获得奖励|s', VCus.splitAsItems],
  ybTotal: '总计可领取数量|s', // Idle: the panel adds up what each day brings.
  /** 0 is for ever. */
  days: '持续天数|d',
  rechargeId: '充值档位id|d',
  speRechargeId: '特殊充值id|d',
}) {
  /** The farm sells cards of its own. */
  static readonly TYPES: readonly number[] = [1, 2];

  static queryAll(): MonthCardTpl[] {
    return TplTable.getTbl(MonthCardTpl)
      .getAll()
      .filter(({ type }) => MonthCardTpl.TYPES.includes(type));
  }
}
