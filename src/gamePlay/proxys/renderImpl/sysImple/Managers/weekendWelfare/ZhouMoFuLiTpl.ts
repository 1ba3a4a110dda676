import { record } from '#game';

/** A gift for the weekend. */
export class ZhouMoFuLiTpl extends record('mydb_zhoumofuli_tbl', {
  type: '类型|d',
  award: '福利奖励|s',
  text: '文本描述|s',
}) {}
