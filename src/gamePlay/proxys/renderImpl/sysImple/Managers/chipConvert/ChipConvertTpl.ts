import { record, TplTable } from '#game';

/** A find that the exchange deals in. */
export class ChipConvertTpl extends record('mydb_gudongzhihuan_tbl', {
  index: '序号|d',
  chipId: '置换目标道具id|d',
  resId: '美术图|s',
}) {
  /** The picture of an item, whatever form of a find it is. */
  static artOf(itemId: number): string {
    return TplTable.getTbl(ChipConvertTpl).getFirstTplInfo({ chipId: itemId })?.resId ?? '';
  }
}
