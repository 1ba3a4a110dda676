import { record, TplTable } from '#game';

/** A pool of the treasure draw: what it shows of its four classes of prizes, and what a card costs. */
export class QixiLootTpl extends record('mydb_jieriduobao_tbl', {
  index: '序号|d',
  type: '类型|d',
  firstPrize: '一等奖展示|s',
  secondPrize: '二等奖展示|s',
  thirdPrize: '三等奖展示|s',
  normalPrize: '普通奖励展示|s',
  cardZSNum: '一次性最大开奖数量|d',
  item: '单次开奖消耗|s',
}) {
  /** Of several rows for a type, the last one. */
  static ofType(type: number): QixiLootTpl | null {
    return TplTable.getTbl(QixiLootTpl).getTplInfo(0, { type }).list.at(-1) ?? null;
  }
}
