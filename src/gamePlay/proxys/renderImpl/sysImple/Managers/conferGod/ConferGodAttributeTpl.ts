import { record, TplTable, VCus } from '#game';

/** What the stars of a camp's heroes on the altar give it. */
export class ConferGodAttributeTpl extends record(
  'mydb_fengshentaishuxing_tbl',
  {
    camp: '种族|d',
    star: '星级总数|d',
    attributes: ['星级属性|s', VCus.splitAsTypeValue],
  },
  { viceKey: 'star' },
) {
  static ofCamp(camp: number): readonly ConferGodAttributeTpl[] {
    return TplTable.getTbl(ConferGodAttributeTpl).getTplInfo(0, { camp }).list;
  }
}
