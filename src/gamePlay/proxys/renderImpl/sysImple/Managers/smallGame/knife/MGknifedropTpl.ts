import { record, TplTable } from '#game';

/** What those who fall leave behind: one of these items. */
export class MGknifedropTpl extends record('mydb_MGknifedrop', {
  id: 'dropID|d',
  /** Ids with their weights. */
  item: '掉落列表|s',
}) {
  static getDropById(id: number): MGknifedropTpl | null {
    return TplTable.getTbl(MGknifedropTpl).getTplInfo(id);
  }
}
