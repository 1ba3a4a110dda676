import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A way to get an item. */
export class GetItemTpl extends record('mydb_huoqutujing_tbl', {
  /** The game action that leads there. */
  id: '行为id|d',
  desc: '获取途径|s',
  /** Must be open. */
  funid: '功能id|d',
  showBtn: '是否可跳转|d',
}) {
  static queryByID(id: number): GetItemTpl | null {
    return TplTable.getTbl(GetItemTpl).getTplInfo(id);
  }
}
