import { record } from '#game';

/** Something to do while the dust comes off. */
export class RelicSkinLotteryTaskTpl extends record('mydb_fuchenrenwu_tbl', {
  index: '序号|d',
  type: '触发类型|s',
  condition: '任务条件|d',
  rwd: '奖励|s',
  skipId: '跳转id|d',
  desc: '任务说明|s',
}) {
  /** They stand in the order of their numbers. */
  get sort(): number {
    return this.index;
  }
}
