import { MyLogicData, record, TplTable } from '#game';

/** How strong a hero should be at an age of the server. */
export class ScoreTpl extends record('mydb_pingfen_tbl', {
  index: 'ID|d',
  rawdaysOpen: '开服天数|d',
  score: '总评分|d',
  score1: '等级|d',
  score2: '突破|d',
  score3: '星级|d',
  score4: '装备|d',
  score5: '宝石|d',
  score6: '神器|d',
  score7: '运势|d',
  score8: '家族技能|d',
  score9: '神石|d',
}) {
  /** For today; servers older than the table keep its last row. */
  static today(): ScoreTpl {
    const rows = TplTable.getTbl(ScoreTpl)
      .getFlattenList()
      .toSorted((a, b) => a.index - b.index);
    return rows.find(({ daysOpen }) => daysOpen >= MyLogicData.data.openSrvDay) ?? rows[rows.length - 1];
  }

  get daysOpen(): number {
    return this.rawdaysOpen + 1;
  }

  of(area: number): number {
    return this[`score${area}` as 'score1'] ?? 0;
  }
}
