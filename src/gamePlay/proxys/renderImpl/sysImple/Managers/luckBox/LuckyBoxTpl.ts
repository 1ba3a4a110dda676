import { MyLogicData, record, TplTable, VCus } from '#game';

/** Gifts for opened boxes, by the age of the server. */
export class LuckyBoxTpl extends record('mydb_luckybox_tbl', {
  id: 'id|d',
  day: ['开服天数|s', VCus.split2Int('_')],
  rwd0: '累计1次大奖|s',
  rwd1: '累计3次大奖|s',
  rwd2: '累计5次大奖|s',
}) {
  /** The gift of a step, 0 to 2. */
  static getRwdArr(index: number, day = MyLogicData.data.openSrvDay): string {
    const row = TplTable.getTbl(LuckyBoxTpl)
      .getFlattenList()
      .find(({ day: [from, to] }) => from <= day && day <= to);
    return (row && [row.rwd0, row.rwd1, row.rwd2][index]) ?? '';
  }
}
