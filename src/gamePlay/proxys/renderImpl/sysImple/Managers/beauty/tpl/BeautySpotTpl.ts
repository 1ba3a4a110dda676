import { record, TplTable, VCus } from '#game';

/** A place for outings. */
export class BeautySpotTpl extends record('mydb_meirenjingdian_tbl', {
  id: '主键|d',
  event: ['奇遇事件|s', VCus.split2Int('|')],
  type: '场景类型|d',
  /** The favour without which no beauty goes there. */
  con: '开启条件|d',
  playid: '景点枚举|d',
  energy: '消耗精力|d',
  /** Seconds, as `space`. */
  time: '任务时间|d',
  /** Between two chances for an adventure. */
  space: '奇遇间隔|d',
  /** Ten-thousandths. */
  probability: '奇遇概率|d',
  name: '景点名称|s',
  sceneName: '场景名称|s',
  rwd: ['游玩奖励|s', VCus.splitAsItems],
  helpRwd: ['协助奖励|s', VCus.splitAsItems],
}) {
  static all(): readonly BeautySpotTpl[] {
    return TplTable.getTbl(BeautySpotTpl).getFlattenList();
  }
}
