import { record, VCus } from '#game';

/** Gold for sale. */
export class GoldTpl extends record('mydb_dianjin_tbl', {
  id: 'ID|d',
  type: '类型|d',
  /** One for each purchase of the day. */
  rawcost: ['消耗资源|s', VCus.cusCompAttr('cost')],
  /** Minutes of the hunt that it is worth. */
  times: '挂机时间|d',
  /** Purchases a day. */
  buy: '购买次数|d',
  extraCount: '活动额外次数|d',
}) {
  /** What the next purchase costs, while so many are left today: the first of a day has the first price. */
  costOf(left: number) {
    const { cost } = this;
    return cost[Math.min(cost.length - 1, Math.max(0, cost.length - left))];
  }
}
