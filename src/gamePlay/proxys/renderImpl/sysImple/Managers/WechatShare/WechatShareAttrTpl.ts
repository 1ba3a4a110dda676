import { record, TplTable, VCus } from '#game';

/** What all heroes have when so many players were invited. */
export class WechatShareAttrTpl extends record('mydb_yaoqingshuxing_tbl', {
  id: '序号|d',
  playerNum: '人数|d',
  JL: ['属性|s', VCus.splitAsTypeValue],
}) {
  /** The last row that is reached; null before the first. */
  static reachedBy(count: number): WechatShareAttrTpl | null {
    const rows = TplTable.getTbl(WechatShareAttrTpl).getFlattenList();
    return rows.findLast(({ playerNum }) => playerNum <= count) ?? null;
  }
}
