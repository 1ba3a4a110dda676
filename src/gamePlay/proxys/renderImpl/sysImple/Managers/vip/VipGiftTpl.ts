import { BitTools, record, TplTable, VCus } from '#game';

/** A pack for a VIP level, sold once. */
export class VipGiftTpl extends record('mydb_viplibao_tbl', {
  /** Also its bit among those bought. */
  id: '编号|d',
  name: '礼包名称|s',
  vip: '需求VIP|d',
  rwds: ['礼包奖励|s', VCus.splitAsItems],
  orig: '原价|d',
  /** Premium currency, or the recharge row that sells it. */
  money: '现价|d',
  giftType: '礼包类型|d',
}) {
  static readonly GIFT_TYPE = { yb: 1, rmb: 2 } as const;

  static queryByType(type: number): VipGiftTpl[] {
    return TplTable.getTbl(VipGiftTpl)
      .getAll()
      .filter(({ giftType }) => giftType === type);
  }

  isBought(log: number): boolean {
    return BitTools.getBitBoolean(log, this.id);
  }
}
