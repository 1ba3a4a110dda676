import { record, TplTable } from '#game';

/** Dearer ones cost as much as this. */
const LAST = 6;

/** What the quick hunts cost that are bought in a day. */
export class QuickHuntCostTpl extends record('mydb_shuzhibianhua_tbl', {
  /** 1 for the first of the day. */
  id: 'ID|d',
  reqYB: '快速战斗次数购买价格|d',
}) {
  static next(bought: number): QuickHuntCostTpl | null {
    const table = TplTable.getTbl(QuickHuntCostTpl);
    return table.getTplInfo(bought + 1) ?? table.getTplInfo(LAST);
  }
}
