/*
 * Activates bonds between pets and works out what the active ones add to a pet. `bind` checks and
 * charges for a row, puts its index into `_active` and tells the client; `strengthOf` reads the
 * same set. The fields read `_player`, so it has to be assigned before they are initialised.
 */
import type { pbPetInfo } from '#netData';
import type { Player } from '#sample';
import { Pets } from '#sample';
import { countingBonds } from '../bondRules';
import { PetRefusal } from './PetRefusal';

/** Pets that know each other are stronger. */
export class PetBonds {
  private readonly _pets = Pets.of(this._player);
  private readonly _bonds = this._player
    .table('mydb_petjiban_tbl')
    .map((row) => ({ id: row['羁绊ID|d'], star: row['羁绊星级|d'], row }));
  /** By index. */
  private readonly _active = new Set<number>();

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('13.74', { ids: [...this._active] });
  }

  bind(index: number): number {
    const bond = this._bonds.find(({ row }) => row['索引|d'] === index);
    if (!bond) return PetRefusal.UNREADY;
    if (this._active.has(index)) return PetRefusal.OWNED;
    const { id, row, star } = bond;
    const before = this._bonds.find((each) => each.id === id && each.star === star - 1);
    const needed = row['客户端星级|s'].split('|').map(Number);
    // Signs and stars are parallel lists: with stars '2|1' the first pet needs 2 and the second 1.
    // A missing pet counts as 0.
    const isReady = row['战灵标识|s']
      .split('|')
      .every((sign, i) => (this._pets.owned.get(Number(sign))?.nstar ?? 0) >= needed[i]);
    if (!isReady || (before && !this._active.has(before.row['索引|d']))) return PetRefusal.UNREADY;
    // Paid only after the other checks, so a bond refused as UNREADY or OWNED costs nothing.
    if (!this._player.pay(row['资源消耗|s'])) return PetRefusal.TOO_FEW;
    this._active.add(index);
    this.tell();
    this._pets.changed();
    return 0;
  }

  strengthOf({ ntype }: pbPetInfo): { rates: string; cp: number } {
    // With stars 1 and 2 of one bond active, only the row of star 2 counts; different bonds add
    // up.
    const own = countingBonds(this._bonds.filter(({ row }) => this._active.has(row['索引|d'])))
      .map(({ row }) => row)
      .filter((row) => row['战灵标识|s'].split('|').includes(`${ntype}`));
    return {
      rates: own.map((row) => row['战灵继承比例|s']).join('|'),
      cp: own.reduce((sum, row) => sum + row['战力提升|d'], 0),
    };
  }
}
