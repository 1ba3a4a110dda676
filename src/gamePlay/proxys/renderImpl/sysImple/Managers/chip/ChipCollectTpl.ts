import { record, TplTable, VCus } from '#game';

/** A place in a hero's collection of antiques. */
export class ChipCollectTpl extends record('mydb_gudongshoucang_tbl', {
  id: '索引|d',
  collectID: '收藏槽ID|d', // Idle: places stand in the table's order.
  /** Of how many rare kinds; -1 counts all antiques. */
  param1: '参数1|d',
  /** So many levels open it. */
  param2: '参数2|d',
  attr: ['属性加成|s', VCus.splitAsTypeValue],
  /** For each level of what lies there. */
  spcialAttr: ['额外属性|s', VCus.splitAsTypeValue],
  desc: '开启描述|s',
}) {
  static get all(): readonly ChipCollectTpl[] {
    return TplTable.getTbl(ChipCollectTpl).getFlattenList();
  }
}
