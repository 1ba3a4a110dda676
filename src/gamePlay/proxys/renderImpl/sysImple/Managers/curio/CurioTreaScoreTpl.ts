import { record, TplTable, VCus } from '#game';

/** A reward for many digs. */
export class CurioTreaScoreTpl extends record('mydb_xunbaojifen_tbl', {
  index: 'Index|d',
  /** The hunt. */
  type: '类型|d',
  /** Its bit among the claimed ones. */
  order: '序号|d',
  cnt: '次数|d',
  item: ['道具|s', VCus.splitAsObj],
}) {
  static of(type: number): readonly CurioTreaScoreTpl[] {
    return TplTable.getTbl(CurioTreaScoreTpl).getTplInfo(0, { type }).list;
  }
}
