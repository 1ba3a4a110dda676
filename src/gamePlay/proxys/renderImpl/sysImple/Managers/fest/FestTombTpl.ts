import { record, TplTable } from '#game';

/** A request of the festival: to use up something, or else the daily task of that name. */
export class FestTombTpl extends record('mydb_jieqingtuofu_tbl', {
  id: '序号|d',
  type: '任务类型|s',
  condition: '任务条件|d',
  cost: '消耗道具id|d',
  clip: '跳转id|d',
  rwd: '奖励|s',
  desc: '任务说明|s',
  icon: '任务标签|s',
  page: '显示分组|d',
}) {
  static all(): readonly FestTombTpl[] {
    return TplTable.getTbl(FestTombTpl).getFlattenList();
  }
}
