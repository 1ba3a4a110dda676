import { MapOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/petConstellation/starMapRules';
import type { Keeper } from '../Keeper';
import { Pets } from './Pets';
import type { Track } from './Track';

/** Pets whose maps are worth it. */
const BEST = 6;
const BOXES = [1, 2, 3, 4, 5, 6, 7, 8];

/** 星宿: the maps of the best pets open boxes, in which constellations stand. */
export class StarMaps implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role } = this._keeper;
    const best = Pets.owned(this._keeper).slice(0, BEST);
    for (const { ntype: pettype } of best)
      do for (const boxid of BOXES) this._keeper.ask('13.71', { operate: MapOper.BOX, pettype, boxid });
      while (this._keeper.repeat('13.71', { operate: MapOper.LEVEL, pettype }));
    const talents = [...new Set(role.table('mydb_pettianfu_tbl').map((row) => row['星宿标识id|d']))].reverse();
    for (const talentid of talents) this._keeper.repeat('13.71', { operate: MapOper.RAISE, talentid });
    for (const { box, ntype: pettype } of best)
      for (const { itemcount, itemid: boxid } of box)
        if (!Number(itemcount)) talents.some((talentid) => this._wear(pettype, boxid, talentid));
  }

  private _wear(pettype: number, boxid: number, talentid: number): boolean {
    this._keeper.ask('13.71', { operate: MapOper.WEAR, pettype, boxid, talentid });
    return this._keeper.answer('13.71')?.ret === 0;
  }
}
