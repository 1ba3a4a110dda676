import { record, TplTable, VCus } from '#game';

/** A place of the altar. */
export class ConferGodTpl extends record(
  'mydb_fengshentai_tbl',
  {
    /** Within its camp, from 1 on. */
    id: '封神id|d',
    camp: '种族|d',
    isCoreSlot: ['是否为阵眼|d', VCus.boolean],
    unlockCond: ['解锁条件|s', VCus.splitAsTypeValue],
    /** It isn't there yet. */
    locked: '敬请期待|d',
    /** Signs of those who may stand in the core. */
    coreHeros: ['阵眼英雄|s', VCus.split2Int('|')],
    minStar: '放入英雄最低星级|d',
  },
  { viceKey: 'camp' },
) {
  static queryByCampNIndex(camp: number, id: number): ConferGodTpl | null {
    return TplTable.getTbl(ConferGodTpl).getFirstTplInfo({ camp, id });
  }
  /** The core stands first in the table. */
  static queryCoreSlot(camp: number): number {
    return TplTable.getTbl(ConferGodTpl).getFirstTplInfo({ camp })?.id ?? 0;
  }
}
