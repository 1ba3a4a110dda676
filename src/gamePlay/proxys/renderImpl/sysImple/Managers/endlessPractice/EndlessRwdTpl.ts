import { record, TplTable } from '#game';

/** What the places of its ranking get. */
export class EndlessRwdTpl extends record('mydb_wujinshilianjiangli_tbl', {
  /** The last place that gets it. */
  id: 'id|d',
  rwd: '排名奖励|s',
}) {
  static getAll(): readonly EndlessRwdTpl[] {
    return TplTable.getTbl(EndlessRwdTpl).getFlattenList();
  }
}
