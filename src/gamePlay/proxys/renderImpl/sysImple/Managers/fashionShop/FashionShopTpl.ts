import { record, VCus } from '#game';

/** A skin sold for money, with what comes along. */
export class FashionShopTpl extends record('mydb_shizhuangshop_tbl', {
  id: '序号|d',
  /** Tabs that list it, from 1 on. */
  belong: ['区分页签|s', VCus.split2Int('|')],
  fashionID: '时装id|d',
  bgRes: '展示背景|s',
  advRes: '美术字图片|s', // Idle: the name is written.
  storyID: '预览剧情|s',
  discnt: '折扣价|s',
  origPrice: '价格|s',
  /** Rows of the recharge table: while it is cheaper, and otherwise. */
  discGoodsID: '折扣档位id|d',
  origGoodsID: '充值档位|d',
  rwd: '奖励道具|s',
  /** -1 has no end. */
  limitT: '限购次数|d',
  /** Seconds of each week for which it is sold, and cheaper, from Monday on. 0 is always, and never. */
  duraT: '礼包持续时间|d',
  discDuraT: '折扣持续时间|d',
  type: '类型|d',
}) {}
