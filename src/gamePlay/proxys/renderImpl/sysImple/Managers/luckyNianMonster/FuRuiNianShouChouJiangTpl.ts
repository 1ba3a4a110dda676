import { record, VCus } from '#game';

/** What the beast gives in return for sugar. */
export class FuRuiNianShouChouJiangTpl extends record('mydb_furuichoujiang_tbl', {
  id: '序号|d',
  mainId: '活动主id|d',
  award: ['随机池1|s', VCus.splitAsItems],
  /** Comes with the last of the others. */
  finalAward: ['终极大奖|s', VCus.splitAsObj],
  /** Yuan for a draw: on ordinary days, and on the last one. */
  buildNum: ['每日抽奖累充金额|s', VCus.split2Int('|')],
}) {}
