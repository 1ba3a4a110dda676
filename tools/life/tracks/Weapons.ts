import type { pbShenbingInfo } from '#netData';
import { WeaponAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/weaponStore/WeaponAsk';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** The best first. */
const BOXES = [4, 3, 2, 1];
const TEN = 10;

/** 神兵阁: every key opens a box at once, ten together where there are ten. */
export class Weapons implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role, spares } = this._keeper;
    for (const index of BOXES) for (const number of [TEN, 1]) this._keeper.repeat('3.196', { index, number });
    for (const row of role.table('mydb_shenbingjichu_tbl_utf8'))
      this._keeper.ask('3.195', { etype: WeaponAsk.ACTIVATE, parm: row['神兵id|d'] });
    for (const { nId: parm, nStar } of this._byLevel()) {
      const next = role.rowWith('mydb_shenbinshengxing_tbl', {
        '神兵ID|d': parm,
        '星级|d': nStar + 1,
        '是否觉醒|d': 0,
      });
      const Parm2OnlyId = next && spares.offer(next['升星材料|s']);
      if (Parm2OnlyId) this._keeper.ask('3.195', { etype: WeaponAsk.STAR_UP, parm, Parm2OnlyId });
    }
    while (this._byLevel().some(({ nId: parm }) => this._keeper.ask('3.195', { etype: WeaponAsk.LEVEL_UP, parm })));
  }

  private _byLevel(): pbShenbingInfo[] {
    return (this._keeper.heard('3.194')?.infos ?? []).sort((a, b) => a.nLev - b.nLev);
  }
}
