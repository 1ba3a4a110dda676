import { record, TplTable } from '#game';

/** A curio that hunts can bring. */
export class CurioLibTpl extends record('mydb_gudongtujian_tbl', {
  index: '索引|d',
  /** The cells that it takes, from small to large. */
  type: '占用格子类型|d',
  id: '道具id|d',
}) {
  static get all(): readonly CurioLibTpl[] {
    return TplTable.getTbl(CurioLibTpl).getFlattenList();
  }
}
