import { record, TplTable, VCus } from '#game';

/** What it takes to leave a level of battle arrays. */
export class ZhenFaUpTpl extends record('mydb_zhenfashengji_tbl', {
  lev: '等级|d',
  /** What one payment gives, and what the level needs. */
  exp: '单次获得经验|d',
  reqExp: '升级所需经验|d',
  itemCost: ['消耗道具|s', VCus.cusSplitAsArr()],
  srcCost: ['消耗资源|s', VCus.cusSplitAsArr()],
}) {
  static ofLevel(lev: number): ZhenFaUpTpl | null {
    return TplTable.getTbl(ZhenFaUpTpl).getTplInfo(lev);
  }
}
