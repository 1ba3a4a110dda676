import type { Item } from '#sample';
import { SZOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/divineGear/SZCmd';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const SLOTS = [6, 7, 8, 9];
/** Beyond that level more is lost than won. */
const SAFE = 10;

/** 神装: a second set of four. Each piece rises with another like it, and then as far as it is safe; plainer ones melt. */
export class DivineGear implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const slot of SLOTS) {
      const worn = (): Item[] => this._worn.filter((item) => this._slotOf(item) === slot);
      while (worn().some((item) => this._raise(item)));
      for (const { i64ItemID: itemonlyid } of worn())
        while (
          (this._keeper.role.item(itemonlyid)?.swlev ?? 0) < SAFE &&
          this._keeper.ask('3.184', { optype: SZOper.INTENSIFY, itemonlyid })
        );
      this._melt(slot, worn());
    }
  }

  private get _worn(): Item[] {
    const { role, team } = this._keeper;
    return team.fighters.flatMap(({ cardonlyid }) => role.wornBy(cardonlyid));
  }

  private _raise(item: Item): boolean {
    const { role } = this._keeper;
    const count = role.row('mydb_superweapon_tbl', item.dwBaseID)?.['消耗神装数量|d'] ?? 0;
    const alike = this._lyingIn(this._slotOf(item)).filter((other) => this._starOf(other) === this._starOf(item));
    const costitemonlyids = alike.slice(0, count).map(({ i64ItemID }) => i64ItemID);
    const asked = { optype: SZOper.RISE, itemonlyid: item.i64ItemID, costitemonlyids };
    return !!count && costitemonlyids.length === count && this._keeper.ask('3.184', asked);
  }

  /** What nobody will wear or need any more, once everybody wears something better. */
  private _melt(slot: number, worn: readonly Item[]): void {
    if (worn.length < this._keeper.team.fighters.length) return;
    const plainest = Math.min(...worn.map((item) => this._starOf(item)));
    const plain = this._lyingIn(slot).filter((item) => this._starOf(item) < plainest);
    const costitemonlyids = plain.map(({ i64ItemID }) => i64ItemID);
    if (plain.length) this._keeper.ask('3.184', { optype: SZOper.MELT, costitemonlyids });
  }

  private _lyingIn(slot: number | undefined): Item[] {
    return [...this._keeper.role.belongings.bag.items.values()].filter((item) => this._slotOf(item) === slot);
  }

  private _slotOf({ dwBaseID }: Item): number | undefined {
    return this._keeper.role.row('mydb_item_equip_tbl', dwBaseID)?.['index|d'];
  }

  private _starOf({ dwBaseID }: Item): number {
    return this._keeper.role.row('mydb_item_equip_tbl', dwBaseID)!['star|d'];
  }
}
