import type { AttrPair, ItemRecord } from '#game';
import { record, TplTable, VCus } from '#game';

/** What an entry of divine gear gives, by the gear's stars and level. */
export class SZIntenAttrBaseTpl extends record('mydb_shenzhuangcitiao_tbl', {
  id: 'id|d',
  star: 'star|d',
  lev: 'lev|d',
  entryId: 'entryId|d',
  attr: ['attr|s', VCus.splitAsTypeValue],
}) {
  /** Entries grow with the level that the gear once had, a few levels at a time. */
  static entriesAt(ids: readonly number[], level: number): SZIntenAttrBaseTpl[] {
    const table = TplTable.getTbl(SZIntenAttrBaseTpl);
    return ids.flatMap((id) => {
      const { entryId, star } = table.getTplInfo(id) ?? {};
      return table.getTplInfo(0, { entryId, star }).list.findLast(({ lev }) => lev <= level) ?? [];
    });
  }

  static getAttrArrByInfo({ swattrid = [], swhislev = 0 }: Partial<ItemRecord>): AttrPair[] {
    return SZIntenAttrBaseTpl.entriesAt(swattrid, swhislev).flatMap(({ attr }) => attr);
  }
}
