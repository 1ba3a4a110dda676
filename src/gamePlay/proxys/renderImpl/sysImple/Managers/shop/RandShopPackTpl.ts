import { record } from '#game';

/** What a slot of a random shop may hold. */
export class RandShopPackTpl extends record('mydb_shangdianpack_tbl', {
  id: '索引|d',
  packID: '组包ID|d',
  /** Item, count, chance and price of each. */
  items: '物品|s',
  /** What pays: an item, else a currency. */
  cost1: '消耗道具ID|d',
  cost2: '消耗资源ID|d',
}) {}
