import { record, TplTable } from '#game';

/** What so many stars give each day. */
export class TombRewardTpl extends record('mydb_JianZhongReward_tbl', {
  id: '索引|d',
  starLevel: '星级|d',
  rwd: '奖励|s',
  task: '任务文本|s',
  drc: '描述文本|s',
}) {
  static getAll(): readonly TombRewardTpl[] {
    return TplTable.getTbl(TombRewardTpl).getFlattenList();
  }
}
