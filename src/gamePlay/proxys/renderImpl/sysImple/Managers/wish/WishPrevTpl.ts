import { record, TplTable } from '#game';

/** What wishes bring, and how likely. */
export class WishPrevTpl extends record('mydb_xzjiangliyulan_tbl', {
  id: '索引|d',
  cardid: '道具ID|d',
  /** The camp whose pool it is in. */
  type: '类型|d',
  /** The first list or the second. */
  childType: '子类型|d',
  sort: '顺序|d',
  num: '道具数量|d',
  star: '星级|d',
  oppo: '概率|d',
  name: '商品名称|s',
  typelab: '类型文本|s',
  isdebris: '是否碎片|d', // Idle: the item itself says it.
  camp: '阵营|d',
  /** With the share of its list. */
  desc: '概率文本|s',
}) {
  static queryByType(type: number): readonly WishPrevTpl[] {
    return TplTable.getTbl(WishPrevTpl).getTplInfo(0, { type }).list;
  }
}
