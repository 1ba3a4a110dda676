import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const WORSHIP = 0;
const RISE = 1;

/** 圣兽: those of the camps that fight come first. */
export class Beasts implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { heroes, role, spares, team } = this._keeper;
    const own = team.fighters.map((hero) => heroes.campOf(hero));
    const all = role.table('mydb_shengshou_tbl').map((row) => row['阵营|d']);
    for (const camptype of new Set([...own, ...all])) {
      this._keeper.repeat('14.1', { opttype: WORSHIP, camptype });
      const beast = this._keeper.heard('14.2')?.infos.find((each) => each.camptype === camptype);
      const next = role.rowWith('mydb_shengshoushengjie_tbl', {
        '阵营|d': camptype,
        '阶数|d': (beast?.currank ?? 0) + 1,
      });
      const isReady = !!beast && !!next && beast.curlevel >= next['升阶等级要求|d'];
      const costcardonlyids = isReady && spares.offer(next['消耗卡牌|s']);
      if (costcardonlyids) this._keeper.ask('14.1', { opttype: RISE, camptype, costcardonlyids });
    }
  }
}
