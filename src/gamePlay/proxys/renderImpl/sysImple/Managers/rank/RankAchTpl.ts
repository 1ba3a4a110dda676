import { record, TplTable } from '#game';

/** Something that somebody must be the first to reach. */
export class RankAchTpl extends record('mydb_paihangbangchengjiu_tbl', {
  id: '索引|d',
  /** Those of one type stand together on the screen. */
  type: '成就类型|d',
  cond: '达成条件|d',
  reward: '达成奖励|s',
  desc: '成就描述|s',
  rankType: '排行榜类型|d',
}) {
  static queryByType(type: number): readonly RankAchTpl[] {
    return TplTable.getTbl(RankAchTpl).getTplInfo(0, { type }).list;
  }

  /** Of a ranking; -1 when it has none. */
  static typeOf(rankType: number): number {
    return TplTable.getTbl(RankAchTpl).getFirstTplInfo({ rankType })?.type ?? -1;
  }
}
