import { record, TplTable } from '#game';

/** An activity in the list of all that run: whichever of its entries is open. */
export class OpenActivityTpl extends record('mydb_huodongzhanshi_tbl', {
  id: '序号|d',
  mainId: ['主条目|s', (_: unknown, text: string) => text.split('|')],
  img: '资源图片|s',
  activityStr: '程序字|s',
  /** A numbered way; 0 leads to the activity itself. */
  jumpId: '跳转id|d',
  paixu: '排序|d',
}) {
  static queryByEntry(mainID: number): OpenActivityTpl | null {
    const rows = TplTable.getTbl(OpenActivityTpl).getAll();
    return rows.find(({ mainId }) => mainId.includes(`${mainID}`)) ?? null;
  }
}
