import { record, TplTable, VCus } from '#game';

/** A round of the golden eggs. */
export class GoldEggNewTpl extends record('mydb_huanlezadan_tbl', {
  id: '序号|d',
  mainId: '活动主id|d',
  round: '轮数|d',
  /** For finishing it; most have none. */
  roundPrize: ['轮数奖励|s', VCus.splitAsItems],
  /** Of the lines around the board. */
  outerAward: ['外圈奖励|s', VCus.splitAsItems],
}) {
  static getListByMainId(entry: number): readonly GoldEggNewTpl[] {
    return TplTable.getTbl(GoldEggNewTpl)
      .getFlattenList()
      .filter(({ mainId }) => mainId === entry);
  }

  static getFisterByMainRound(entry: number, round: number): GoldEggNewTpl | null {
    return GoldEggNewTpl.getListByMainId(entry).find((row) => row.round === round) ?? null;
  }
}
