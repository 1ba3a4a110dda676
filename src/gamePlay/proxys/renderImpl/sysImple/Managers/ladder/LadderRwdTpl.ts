import { record, TplTable } from '#game';

/** What ranks of the ladder get; the last one of each bracket is named. */
export class LadderRwdTpl extends record('mydb_tiantijiangli_tbl', {
  rank: '排名|d',
  rwd: '赛季奖励显示|s',
  weekRwd: '特殊奖励显示|s',
}) {
  static get all(): readonly LadderRwdTpl[] {
    return TplTable.getTbl(LadderRwdTpl).getAll();
  }
}
