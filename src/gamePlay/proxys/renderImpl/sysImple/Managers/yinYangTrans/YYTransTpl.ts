import type { Card } from '#game';
import { record, TplTable } from '#game';

/** What it takes to change a hero of a camp and star. */
export class YYTransTpl extends record('mydb_yinyangzhuanhuan_tbl', {
  id: '索引|d',
  camp: '阵营|d',
  star: '星级|d',
  /** item_count */
  cost: '消耗道具|s',
}) {
  static queryFirst(): YYTransTpl | null {
    return TplTable.getTbl(YYTransTpl).getTplInfo(1);
  }
  static queryByCard({ Camp: camp, Star: star }: Card): YYTransTpl | null {
    return TplTable.getTbl(YYTransTpl).getFirstTplInfo({ camp, star });
  }

  get price(): { readonly type: number; readonly value: number } {
    const [type = 0, value = 0] = this.cost.split('_').map(Number);
    return { type, value };
  }
}
