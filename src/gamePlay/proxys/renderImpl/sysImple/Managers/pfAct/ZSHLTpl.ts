import { record } from '#game';

/** A reward for what was paid in a cycle. */
export class ZSHLTpl extends record('mydb_zhizunhaoli_tbl', {
  id: '序号|d',
  reqRMB: '充值额度|d',
  round: '轮数|d',
  reqDesc: '充值文本|s',
  rwd: '对应奖励|s',
}) {}
