import { record } from '#game';

/** How often a group of orders comes, by the kind of refresh. */
export class OrderQualityTpl extends record('mydb_waimaipinzhizu_tbl', {
  id: '序号|d',
  kind: '刷新类型|d',
  group: '分组|d',
  weight: '权重|d',
}) {}
