/*
 * Reads the rewards for ranks from their table and picks the rows of one ranking type.
 */
import { record, TplTable } from '#game';

/** Rewards of ranks in events across servers. */
export class CrossActRwdTpl extends record('mydb_kuafuhuodongjiangli_tbl', {
  id: '序号|d',
  actType: '跨服活动类型|d',
  type: '榜类型|d',
  rank: '排行榜排名|d',
  rwds: '排行奖励|s',
}) {
  static queryByType(type: number): readonly CrossActRwdTpl[] {
    return TplTable.getTbl(CrossActRwdTpl).getTplInfo(0, { type }).list;
  }
}
