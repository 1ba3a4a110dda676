import { record, TplTable, VCus } from '#game';

/** Something to do around the marsh during the festival. */
export class HuntTaskTpl extends record('mydb_xunzetongle_tbl', {
  index: '序号|d',
  type: '任务类型|d',
  con: '任务条件|d',
  desc: '任务说明|s',
  rwd: ['奖励|s', VCus.splitAsItems],
  actionID: '跳转id|d',
}) {
  static all(): readonly HuntTaskTpl[] {
    return TplTable.getTbl(HuntTaskTpl).getFlattenList();
  }
}
