import { record } from '#game';

/** What can be offered for heroes of a job, for gold and for jade. */
export class WorshipTpl extends record('mydb_wushengongfeng_tbl', {
  index: '主键|d',
  job: '职业|d',
  goldGood: '金币商品|s',
  goldPrice: '金币价格|s',
  goldPro: '金币进度|d',
  /** Hundredths of the price. */
  goldCount: '金币折扣|d',
  ybGood: '元宝商品|s',
  ybPrice: '元宝价格|s',
  ybPro: '元宝进度|d',
  ybCount: '元宝折扣|d',
}) {}
