/*
 * Reads the table of grounds, where a size is whole numbers joined by `_`.
 */
import { record, TplTable, VCus } from '#game';

/** The ground of a pass. */
export class MGknifemapTpl extends record('mydb_MGknifemap', {
  id: '地图ID|d',
  size: ['地图大小|s', VCus.split2Int('_')],
  resId: '资源图|s',
}) {
  static getMapById(id: number): MGknifemapTpl | null {
    return TplTable.getTbl(MGknifemapTpl).getTplInfo(id);
  }
}
