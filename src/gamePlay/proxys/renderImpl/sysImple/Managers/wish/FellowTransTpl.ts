import type { Card } from '#game';
import { record, TplTable, VCus } from '#game';

/** What it takes to change a hero of a camp and star into another one. */
export class FellowTransTpl extends record('mydb_yingxiongzhuanhuan_tbl', {
  id: '索引|d',
  camp: '阵营|d',
  star: '星级|d',
  cost: ['消耗道具|s', VCus.splitAsObj],
}) {
  static queryByCard({ Camp: camp, Star: star }: Card): FellowTransTpl | null {
    return TplTable.getTbl(FellowTransTpl).getFirstTplInfo({ camp, star });
  }
}
