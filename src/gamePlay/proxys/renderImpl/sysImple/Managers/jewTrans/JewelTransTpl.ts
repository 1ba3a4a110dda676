import { record, TplTable } from '#game';

/** A treasure that can change its owner. */
export class JewelTransTpl extends record('mydb_yibaozhihuan_tbl', {
  id: '序号|d',
  /** A treasure becomes one of the same type: they are worth the same. */
  type: '类型|d',
  itemID: '道具id|d',
  /** What its change takes: item_count. */
  cost: '消耗道具数量|s',
  pic: '美术图|s',
}) {
  static all(): readonly JewelTransTpl[] {
    return TplTable.getTbl(JewelTransTpl).getFlattenList();
  }
  static queryByItem(itemID: number): JewelTransTpl | null {
    return TplTable.getTbl(JewelTransTpl).getFirstTplInfo({ itemID });
  }
}
