import { record } from '#game';

/** What so many woken ones give. */
export class FRiftKillingRwdTpl extends record('mydb_shenjiemubiao_tbl', {
  id: '序号|d',
  reqNum: '需求数量|d',
  desc: '描述文字|s',
  rwdInfo: '奖励内容|s',
}) {}
