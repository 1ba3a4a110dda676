import { record } from '#game';

/** How often an order comes among those of its group. */
export class OrderGroupTpl extends record('mydb_waimaidingdanzu_tbl', {
  id: '订单id|d',
  group: '分组|d',
  weight: '权重|d',
}) {}
