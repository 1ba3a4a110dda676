/*
 * Adds pets to the player's list and lifts their stars, either as a gift or against payment.
 * Requests return 0 on success and otherwise a code of `PetRefusal`. If a pet gains a star while
 * it is with a hero, `_company` passes the change on to that hero.
 */
import type { Player } from '#sample';
import { Pets } from '#sample';
import type { PetCompany } from './PetCompany';
import { PetRefusal } from './PetRefusal';

export const FUNCTION = 123;
/** Of who begins at a higher level: two pets, and pieces for more. */
const FIRST = [
  [1901, 2],
  [1903, 1],
] as const;
const GIFT = '190101_40|190201_50|190301_30|190401_20|190501_20|661180_200|661181_5';

/** Pets come by pieces, and rise by them. */
export class PetKeeper {
  private readonly _pets = Pets.of(this._player);
  private readonly _steps = this._player.table('mydb_petshengxing_tbl');
  private readonly _trades = this._player.table('mydb_petduihuan_tbl');
  private readonly _opens = this._player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0;

  constructor(
    private readonly _player: Player,
    private readonly _company: PetCompany,
  ) {}

  begin(level: number): void {
    if (level < this._opens) return;
    for (const [sign, star] of FIRST) this._add(sign, star);
    this._player.gain(GIFT);
  }

  /** Somebody waits when the pets' home opens. */
  welcome(): void {
    // Runs at login and again on `roleLevel`, so the size check keeps it from giving a second pet.
    if (this._pets.owned.size || this._player.level < this._opens) return;
    const [[sign]] = FIRST;
    this._add(sign, this._lowest(sign)!['星级|d']);
    this._pets.tell();
  }

  activate(sign: number): number {
    const row = this._lowest(sign);
    if (!row?.['是否投放|d']) return PetRefusal.NO_PET;
    if (this._pets.owned.has(sign)) return PetRefusal.OWNED;
    if (!this._player.pay(row['激活消耗|s'])) return PetRefusal.TOO_FEW;
    this._add(sign, row['星级|d']);
    this._pets.tell();
    return 0;
  }

  raise(sign: number): number {
    const pet = this._pets.owned.get(sign);
    if (!pet) return PetRefusal.NO_PET;
    // Steps are keyed by the row id of the present star, so a pet at its highest star finds none
    // and gets LAST.
    const step = this._steps.find((row) => row['战灵ID|d'] === this._pets.rowOf(pet)?.['战灵ID|d']);
    if (!step) return PetRefusal.LAST;
    if (!this._player.pay(step['升星消耗|s'])) return PetRefusal.TOO_FEW;
    pet.nstar++;
    // The hero carries a copy of the star as `petLev`, which would stay at the old one without
    // this.
    if (pet.cardonlyid) this._company.show(pet.cardonlyid, pet);
    this._pets.changed([pet]);
    return 0;
  }

  /** Pieces of one pet for those of another. */
  trade(consume: number, target: number, count: number): number {
    const trade = this._trades.find((row) => row['兑换目标ID|d'] === target && row['兑换物ID|d'] === consume);
    // `count` multiplies both amounts, so it must be a positive whole number before anything is
    // paid. At 2 for 1, a count of 3 takes 6 pieces and gives 3.
    if (!trade || !Number.isInteger(count) || count <= 0) return PetRefusal.NO_PET;
    if (!this._player.pay(`${consume}_${trade['兑换物数量|d'] * count}`)) return PetRefusal.TOO_FEW;
    this._player.award(`${target}_${trade['目标数量|d'] * count}`);
    return 0;
  }

  private _lowest(sign: number) {
    // The first match is the lowest star only while the table lists a pet's stars in rising order.
    return this._player.table('mydb_pet_tbl').find((row) => row['战灵标识|d'] === sign);
  }

  private _add(ntype: number, nstar: number): void {
    // Replaces an entry of the same sign, star and hero included, which is why `activate` and
    // `welcome` look at `owned` first.
    this._pets.owned.set(ntype, { ntype, nstar, cardonlyid: 0, level: 0, box: [] });
    this._player.did('pet');
  }
}
