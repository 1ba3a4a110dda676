import { record, VCus } from '#game';

/** What the next match of a day costs. */
export class KRBuyChlgTpl extends record('mydb_duanweixiaohao_tbl', {
  id: '购买次数|d',
  cost: ['消耗资源|s', VCus.split2Int('_')],
  reqVIPLev: '需要vip等级|d',
}) {}
