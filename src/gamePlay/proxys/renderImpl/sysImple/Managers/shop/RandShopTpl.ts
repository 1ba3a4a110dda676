import { record } from '#game';

/** A shop whose shelves are filled by chance, for players from a level on. */
export class RandShopTpl extends record('mydb_suijishangdian_tbl', {
  id: '索引|d',
  lev: '等级|d',
  /** What messages call it. */
  type: '商城类型|d',
  /** The shop type that lists it. */
  type2: '商城类型2|d',
  shopName: '商城名称|s',
  /** Slots of five numbers: pack, limit, thousandths of the price, VIP level, most at once. */
  items: '物品|s',
  /** Bits of `Refresh`. */
  resetType: '重置类型|d',
  resetCost: '手动重置消耗|s',
  dwOpenLev: '开启等级|d',
  dwOpenDay: '开服天数|d',
  /** What pays here: an item, else a currency. */
  cost1: '消耗道具显示|d',
  cost2: '消耗资源显示|d',
  ptTab: '积分子标签|d',
  tabName: '子标签名称|s',
  /** Free refreshes that can be saved up, paid ones a day, and seconds until the next free one. */
  free: '免费刷新上限|d',
  resetTime: '消耗刷新上限|d',
  freeTime: '获得免费刷新次数|d',
}) {}
