import { record, TplTable, VCus } from '#game';

/** A star to which a lord awakens. */
export class StarKingJiexingTpl extends record(
  'mydb_xinglingjuexing_tbl',
  {
    modelId: '星灵原型id|d',
    lv: '觉醒星级|d',
    quality: '品质限制|d',
    value: ['属性|s', VCus.splitAsTypeValue],
    consume: ['消耗|s', VCus.splitAsItems],
  },
  { viceKey: 'lv' },
) {
  static of(modelId: number, lv: number): StarKingJiexingTpl | null {
    return lv > 0 ? TplTable.getTbl(StarKingJiexingTpl).getFirstTplInfo({ modelId, lv }) : null;
  }
}
