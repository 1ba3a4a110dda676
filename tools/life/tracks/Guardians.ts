import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const LEVEL = 0;
const STAR = 1;

/** 守护灵: all six keep step, as what they give adds up. */
export class Guardians implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    while (
      this._byLevel().some(({ guardianspiritid }) =>
        this._keeper.ask('6.134', { guardianspiritid, guardianspirittype: LEVEL }),
      )
    );
    for (const { guardianspiritid, guardianspiritstar } of this._byLevel()) {
      const star = this._keeper.role.rowWith('mydb_ClanMonsterShengxing_tbl', {
        'ID|d': guardianspiritid,
        '星级|d': guardianspiritstar,
      });
      const cardonlyid = star?.['升星消耗英雄|s'] && this._keeper.spares.offer(star['升星消耗英雄|s']);
      if (cardonlyid) this._keeper.ask('6.134', { guardianspiritid, guardianspirittype: STAR, cardonlyid });
    }
  }

  private _byLevel() {
    const spirits = this._keeper.heard('6.133')?.datas ?? [];
    return spirits.sort((a, b) => a.guardianspiritlevel - b.guardianspiritlevel);
  }
}
