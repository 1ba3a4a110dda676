import { record, TplTable } from '#game';

/** A kind of reward that can be taken back when it was missed. */
export class ResRecoveryTpl extends record('mydb_ziyuanzhaohui_tbl', {
  index: '索引|d',
  recoveryType: '找回类型|d',
  /** The table of the activity. */
  recoveryItemTpl: '对应表格|s', // Idle: the server knows what was missed.
  name: '名称|s',
  ybConsume: '元宝消耗|d',
  recoveryReward: '找回奖励|s',
}) {
  static queryByType(recoveryType: number): ResRecoveryTpl | null {
    return TplTable.getTbl(ResRecoveryTpl).getFirstTplInfo({ recoveryType });
  }
}
