import { record, TplTable } from '#game';

/** A mode in which players of several servers meet. */
export class CrossModeTpl extends record('mydb_kuafuzhanchang_tbl', {
  id: 'id|d',
  listRank: 'listRank|d',
  funID: 'funID|d',
  funName: 'funName|s',
  /** What a tap does. */
  chosenAct: 'chosenAct|d',
  bgRes: 'bgRes|s',
  rwdList: 'rwdList|s',
  desc: 'desc|s',
  maxStar: 'maxStar|d',
}) {
  static get inOrder(): readonly CrossModeTpl[] {
    return [...TplTable.getTbl(CrossModeTpl).getAll()].sort((a, b) => a.listRank - b.listRank);
  }
}
