import { record, TplTable, VCus } from '#game';

/** A level of a lord. */
export class StarKingQianghuaTpl extends record(
  'mydb_xinglingqianghua_tbl',
  {
    modelId: '星君id|d',
    lv: '强化等级|d',
    /** The star that it needs. */
    awakenlimit: '觉醒星级要求|d',
    value: ['属性|s', VCus.splitAsTypeValue],
    consume: ['消耗|s', VCus.splitAsItems],
    gold: ['资源消耗|s', VCus.splitAsItems],
  },
  { viceKey: 'lv' },
) {
  static of(modelId: number, lv: number): StarKingQianghuaTpl | null {
    return lv > 0 ? TplTable.getTbl(StarKingQianghuaTpl).getFirstTplInfo({ modelId, lv }) : null;
  }
}
