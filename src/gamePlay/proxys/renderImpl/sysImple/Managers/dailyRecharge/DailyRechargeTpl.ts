import { record } from '#game';

/** A gift for what was paid on a day. */
export class DailyRechargeTpl extends record('mydb_meirileichong_tbl', {
  index: '序号|d',
  /** The server's day. */
  daysOpen: '开服时间|d',
  rwd: '奖励|s',
  /** In fen. */
  rechargeNum: '目标累充金额|d',
  text: '提示文本|s',
  /** 1 hides it. */
  visible: '是否屏蔽|d',
}) {}
