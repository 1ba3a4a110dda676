import { eOperate, JOIN } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/cave/nestRules';
import type { Keeper } from '../Keeper';

/** 妖兽巢: the strongest beast that can be found, and those that others share. */
export class Nests {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const beasts = [...this._keeper.role.table('mydb_yaoshoubase_tbl')].reverse();
    for (const row of beasts) {
      this._keeper.ask('32.33', { operate: eOperate.FindBoss, bossid: row['id|d'], realm: row['境界|d'] });
      if (!this._keeper.answer('32.33')?.ret) break;
    }
    this._keeper.ask('32.33', { operate: eOperate.MainUI });
    for (const { boss } of this._keeper.heard('32.33')?.fightboss ?? [])
      this._keeper.fight('32.33', { operate: eOperate.Fight, bossonlyid: boss?.onlyid, fighttype: JOIN });
  }
}
