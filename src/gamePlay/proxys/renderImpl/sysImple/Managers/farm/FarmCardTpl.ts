import { record, TplTable, VCus } from '#game';

/** A card that the farm sells. */
export class FarmCardTpl extends record('mydb_yueka_tbl', {
  id: '索引|d',
  type: '类型|d',
  /** What it gives a day. */
  ybShow: ['展示元宝数量|s', VCus.splitAsItems],
  /** At once. */
  rwds: ['购买获得奖励|s', VCus.splitAsItems],
  /** 0 is for ever. */
  days: '持续天数|d',
  rechargeId: '充值档位id|d',
  /** What sells the one for ever to those with the other. */
  speRechargeId: '特殊充值id|d',
}) {
  static ofType(type: number): FarmCardTpl | null {
    return TplTable.getTbl(FarmCardTpl).getFirstTplInfo({ type });
  }
}
