import { record, TplTable, VCus } from '#game';

/** What fills a pass: when, where and with whom. */
export class MGkniferefreshTpl extends record('mydb_MGkniferefresh', {
  id: '策略id|d',
  cond: '刷新条件|d',
  condParam: ['条件参数|s', VCus.split2Int('_')],
  refreshWay: '刷新方式|d',
  wayParam: ['方式参数|s', VCus.split2Int('_')],
  refreshType: '刷新类型|d',
  /** Ids with their weights. */
  typeParam: '类型参数|s',
  refreshNum: '刷新数量|d',
}) {
  static getTplById(id: number): MGkniferefreshTpl | null {
    return TplTable.getTbl(MGkniferefreshTpl).getTplInfo(id);
  }
}
