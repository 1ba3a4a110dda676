import { record } from '#game';

/** A reward for what was paid in a server's first two days. */
export class HadrowTpl extends record('mydb_pellumarxinquleichong_tbl', {
  id: '序号|d',
  reqRMB: '充值额度|d',
  round: '轮数|d',
  reqDesc: '充值文本|s',
  rwd: '对应奖励|s',
}) {}
