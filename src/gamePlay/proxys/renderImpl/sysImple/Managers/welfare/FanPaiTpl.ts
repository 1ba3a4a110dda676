import { record, VCus } from '#game';

/** Something that lies face down on the flip table. */
export class FanPaiTpl extends record('mydb_fanpaizhigou_tbl', {
  id: '主键|d',
  /** Item and count. */
  item: ['道具id|s', VCus.splitAsObj],
  isCostYB: '货币类型|d',
  /** Sells it for money. */
  rechargeID: '充值id|d',
  /** Currency and amount. */
  price: ['价格|s', VCus.splitAsObj],
  discount: '折扣|d',
  isRare: '贵重物品|d',
}) {}
