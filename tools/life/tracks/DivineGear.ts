import { SZOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/divineGear/SZCmd';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const SLOTS = [6, 7, 8, 9];
/** Beyond that level more is lost than won. */
const SAFE = 10;

/** 神装: a second set of four, each piece raised as far as it is safe. */
export class DivineGear implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role, team } = this._keeper;
    for (const { cardonlyid } of team.fighters)
      for (const { dwBaseID, i64ItemID: itemonlyid } of role.wornBy(cardonlyid)) {
        if (!SLOTS.includes(role.row('mydb_item_equip_tbl', dwBaseID)?.['index|d'] ?? 0)) continue;
        while (
          (role.item(itemonlyid)?.swlev ?? 0) < SAFE &&
          this._keeper.ask('3.184', { optype: SZOper.INTENSIFY, itemonlyid, cardonlyid })
        );
      }
  }
}
