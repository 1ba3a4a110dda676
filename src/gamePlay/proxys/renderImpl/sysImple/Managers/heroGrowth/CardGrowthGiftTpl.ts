import { record, TplTable, VCus } from '#game';

/** A star of a hero on the way up: a gift for reaching it, and a pack. */
export class CardGrowthGiftTpl extends record('mydb_shenmilaikechengzhang_tbl', {
  index: '序号|d',
  /** The hero with that star. */
  cardId: '英雄ID|d',
  freeRwd: ['免费奖励|s', VCus.splitAsItems],
  rechargeId: '充值档位|d',
  payRwd: ['付费奖励|s', VCus.splitAsItems],
  desc: '条件说明文本呢|s',
  limitCnt: '限购次数|d',
  herotype: '英雄类型|d',
  img: '美宣图|s',
}) {
  static queryAll(): readonly CardGrowthGiftTpl[] {
    return TplTable.getTbl(CardGrowthGiftTpl).getAll();
  }
}
