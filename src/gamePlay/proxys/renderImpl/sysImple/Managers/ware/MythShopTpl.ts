import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Goods that peddlers may have with them. */
export class MythShopTpl extends record('mydb_shenmishangdian_tbl', {
  id: '索引ID|d',
  /** Whose: 2 is the mystery shop's, 1 the merchant's of the god realm. */
  type: '类型|d',
  name: '物品名称|s',
  /** "item_count" */
  goodsInfo: '物品和数量|s',
  costType: '货币类型|d',
  costNum: '货币数量|d',
  /** In words, if there is one. */
  discount: '商品折扣|s',
  /** 1 to 5, for the filter of buying all at once. */
  goodsType: '一键购买类型|d',
}) {}
