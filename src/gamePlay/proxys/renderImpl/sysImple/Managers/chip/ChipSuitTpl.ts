import { record, TplTable, VCus } from '#game';

/** What so many antiques of a suit give together. */
export class ChipSuitTpl extends record('mydb_gudongtaozhuang_tbl', {
  id: '索引|d',
  suitID: '套装ID|d',
  needNum: '需要古董数量|d',
  /** Its id and level. */
  skill: ['套装技能|s', VCus.split2Int('_')],
}) {
  /** Fewest first. */
  static of(suitID: number): readonly ChipSuitTpl[] {
    return TplTable.getTbl(ChipSuitTpl)
      .getFlattenList()
      .filter((row) => row.suitID === suitID);
  }
}
