import { record } from '#game';

/** A place in the collection of antiques. */
export class ChipCollectTpl extends record('mydb_gudongshoucang_tbl', {
  id: '索引|d',
  collectID: '收藏槽ID|d',
  param1: '参数1|d',
  param2: '参数2|d',
  attr: '属性加成|s',
  spcialAttr: '额外属性|s',
  desc: '开启描述|s',
}) {}
