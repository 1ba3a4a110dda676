import { record, TplTable } from '#game';

/** A gift for beauties. */
export class BeautyItemTpl extends record('mydb_meirenliwu_tbl', {
  id: '主键|d',
  itemId: '道具id|d',
  /** Favour that one of them wins. */
  addExp: '增加好感经验|d',
}) {
  static all(): readonly BeautyItemTpl[] {
    return TplTable.getTbl(BeautyItemTpl).getFlattenList();
  }
}
