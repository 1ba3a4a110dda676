import type { Keeper } from '../Keeper';
import type { Hero } from './Roster';

/** From weapons to what is worn beside them: treasures, artifacts, divine gear. */
const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Everybody who fights wears the best that is free. */
export class Gear {
  constructor(private readonly _keeper: Keeper) {}

  grow(fighters: readonly Hero[] = this._keeper.team.fighters): void {
    for (const { cardonlyid } of fighters) for (const slot of SLOTS) this._dress(cardonlyid, slot);
  }

  private _dress(cardonlyid: number, slot: number): void {
    const { role } = this._keeper;
    const rowOf = (id: number) => role.row('mydb_item_equip_tbl', id);
    const worthOf = (id = 0): number => rowOf(id)?.['cp|d'] ?? 0;
    const inSlot = ({ dwBaseID }: { readonly dwBaseID: number }): boolean => rowOf(dwBaseID)?.['index|d'] === slot;
    const worn = role.wornBy(cardonlyid).find(inSlot);
    const [best] = [...role.belongings.bag.items.values()]
      .filter(inSlot)
      .sort((a, b) => worthOf(b.dwBaseID) - worthOf(a.dwBaseID));
    if (best && worthOf(best.dwBaseID) > worthOf(worn?.dwBaseID))
      this._keeper.ask('3.6', { i64WearId: best.i64ItemID, cardonlyid });
  }
}
