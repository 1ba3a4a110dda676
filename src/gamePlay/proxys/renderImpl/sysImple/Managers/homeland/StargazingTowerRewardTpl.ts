import type { Chance } from '#game';
import { chancesIn, record, TplTable } from '#game';

/** What stars can bring, by kind. */
export class StargazingTowerRewardTpl extends record('mydb_xingxiuzubao_tbl', {
  id: '组包id|d',
  des: ['组包内容|s', (_: object, text: string) => chancesIn(text)],
}) {
  static contentsOf(pack: number): readonly Chance[] {
    return TplTable.getTbl(StargazingTowerRewardTpl).getTplInfo(pack)?.des ?? [];
  }
}
