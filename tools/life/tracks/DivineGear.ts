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
      while (this._wornIn(slot).some((item) => this._raise(item, slot)));
      for (const { i64ItemID } of this._wornIn(slot)) this._intensify(i64ItemID);
      this._melt(slot);
    }
  }

  /** Takes others of its place that have as many stars. */
  private _raise({ dwBaseID, i64ItemID: itemonlyid }: Item, slot: number): boolean {
    const count = this._keeper.role.row('mydb_superweapon_tbl', dwBaseID)?.['消耗神装数量|d'] ?? 0;
    const alike = this._lyingIn(slot).filter((other) => this._starOf(other.dwBaseID) === this._starOf(dwBaseID));
    if (!count || alike.length < count) return false;
    const costitemonlyids = alike.slice(0, count).map(({ i64ItemID }) => i64ItemID);
    return this._keeper.ask('3.184', { optype: SZOper.RISE, itemonlyid, costitemonlyids });
  }

  private _intensify(itemonlyid: Item['i64ItemID']): void {
    const { role } = this._keeper;
    while (
      (role.item(itemonlyid)?.swlev ?? 0) < SAFE &&
      this._keeper.ask('3.184', { optype: SZOper.INTENSIFY, itemonlyid })
    );
  }

  /** What nobody will wear or need any more, once everybody wears something better. */
  private _melt(slot: number): void {
    const worn = this._wornIn(slot);
    if (worn.length < this._keeper.team.fighters.length) return;
    const plainest = Math.min(...worn.map(({ dwBaseID }) => this._starOf(dwBaseID)));
    const plain = this._lyingIn(slot).filter(({ dwBaseID }) => this._starOf(dwBaseID) < plainest);
    const costitemonlyids = plain.map(({ i64ItemID }) => i64ItemID);
    if (plain.length) this._keeper.ask('3.184', { optype: SZOper.MELT, costitemonlyids });
  }

  private _wornIn(slot: number): Item[] {
    const { role, team } = this._keeper;
    return team.fighters
      .flatMap(({ cardonlyid }) => role.wornBy(cardonlyid))
      .filter(({ dwBaseID }) => this._rowOf(dwBaseID)?.['index|d'] === slot);
  }

  private _lyingIn(slot: number): Item[] {
    const { items } = this._keeper.role.belongings.bag;
    return [...items.values()].filter(({ dwBaseID }) => this._rowOf(dwBaseID)?.['index|d'] === slot);
  }

  private _starOf(id: number): number {
    return this._rowOf(id)!['star|d'];
  }

  private _rowOf(id: number) {
    return this._keeper.role.row('mydb_item_equip_tbl', id);
  }
}
