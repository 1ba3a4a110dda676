import { record, TplTable, VCus } from '#game';

/** What the places of a championship get. Rows stand from the last place to the first. */
export class ChapionShipTpl extends record('mydb_guanjunsaijiangli_tbl_utf8', {
  id: 'id|d',
  rank: '顺序|d',
  rwd: ['奖励内容|s', VCus.splitAsItems],
  showRwd: ['显示奖励|s', VCus.splitAsItems],
  desc: '奖励描述|s',
  /** The last place that it is for. */
  index: '排名|d',
}) {
  static get all(): readonly ChapionShipTpl[] {
    return TplTable.getTbl(ChapionShipTpl).getAll();
  }
}
