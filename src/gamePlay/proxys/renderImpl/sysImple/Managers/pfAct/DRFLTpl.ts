import { record, VCus } from '#game';

/** A rebate for what was paid today. */
export class DRFLTpl extends record('mydb_danrifanli_tbl', {
  id: '序号|d',
  reqRMB: '充值额度|d',
  title: '充值文本|s',
  rwd: ['对应奖励|s', VCus.splitAsItems],
}) {}
