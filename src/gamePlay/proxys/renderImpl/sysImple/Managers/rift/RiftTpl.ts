import { record, TplTable } from '#game';

/** A secret realm. */
export class RiftTpl extends record('mydb_mijing_tbl', {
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
  static get inOrder(): readonly RiftTpl[] {
    return [...TplTable.getTbl(RiftTpl).getAll()].sort((a, b) => a.listRank - b.listRank);
  }
}
