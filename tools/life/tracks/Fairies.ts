import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const SLOT = 5;
/** Of "59.1": a level, and a grade. */
const STEPS = [0, 1];

/** 仙器: from ten stars on heroes hold one. */
export class Fairies implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role, team } = this._keeper;
    const worn = team.fighters.flatMap(({ cardonlyid }) => role.wornBy(cardonlyid));
    for (const { dwBaseID, i64ItemID: itemonlyid } of worn)
      if (role.row('mydb_item_equip_tbl', dwBaseID)?.['index|d'] === SLOT)
        for (const kind of STEPS) this._keeper.repeat('59.1', { itemonlyid, kind });
  }
}
