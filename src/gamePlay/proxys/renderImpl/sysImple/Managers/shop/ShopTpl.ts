import { record, VCus } from '#game';

/** Something on a fixed shelf. */
export class ShopTpl extends record('mydb_ShopMall_tbl', {
  id: '索引|d',
  dwBaseId: '物品|d',
  name: '物品名称|s',
  /** One of `ShopType`. */
  type: '商店类型|d',
  /** The currency of its price, unless items pay. */
  moneyType: '货币类型|d',
  price: '物品价格|d',
  shopName: '商城名称|s',
  /** What one purchase gives. */
  dwCount: '单次购买获得物品数量|d',
  singleBuyMax: '单次购买最大数量|d',
  /** Purchases in a period. */
  limit: '限购次数|d',
  /** The period is a day, whatever `resetType` says. */
  passReset: '限购跨天是否重置|d',
  resetType: '重置类型|d',
  typeName: '类型名称|s',
  /** One of `PointShopType`; 0 for none. */
  ptTab: '积分子标签|d',
  ptTabName: '子标签名称|s',
  count: '图片ID|s',
  canReset: '是否可手动重置|d',
  /** Currency and amount. */
  resetCost: ['手动重置消耗|s', VCus.split('_')],
  /** VIP level that may buy it. */
  superItem: 'vip特权商品|d',
  /** "item_count", in place of money. */
  itemCost: '兑换所需道具及数量|s',
  /** Ladder matches that the buyer has fought. */
  reqLadder: '天梯场次限定|d',
  func: '功能id|d',
  openLev: '开启等级|d',
  wxBlock: '微信屏蔽|d',
  /** On the shelf of divine weapons a box of theirs, on that of the camps a hero, in shops without shelves an event. */
  shenbingBox: '购买条件|d',
  sort: '排序|d',
  /** The server must be older. */
  daysOpen: '开服天数|d',
}) {}
