import type { pbPetInfo, pbPetTalent, stThreeVal } from '#netData';
import type { Player, Row } from '#sample';
import { numbers, oneOf, Pets, randomBelow } from '#sample';
import { MapRet } from '../starMapRules';

/** The constellations that a player has: they rise, and their attributes can be refined. */
export class Constellations {
  private readonly _pets = Pets.of(this._player);
  private readonly _own = this._pets.talents;
  private readonly _rows = this._player.table('mydb_pettianfu_tbl');

  constructor(private readonly _player: Player) {}

  has(sign: number): boolean {
    return this._own.has(sign);
  }

  /** As it is now, unless a level is named. */
  rowOf(sign: number, lv = this._own.get(sign)?.lv ?? 0): Row<'mydb_pettianfu_tbl'> | undefined {
    return this._rows.find((row) => row['星宿标识id|d'] === sign && row['等级|d'] === lv);
  }

  wornIn(pet: pbPetInfo): pbPetTalent[] {
    return pet.box.flatMap(({ itemcount }) => this._own.get(Number(itemcount)) ?? []);
  }

  wearersOf(sign: number): pbPetInfo[] {
    return [...this._pets.owned.values()].filter((pet) => pet.box.some(({ itemcount }) => Number(itemcount) === sign));
  }

  give(sign: number): void {
    this._own.set(sign, { talentid: sign, lv: 1, refined: this._roll(this.rowOf(sign, 1)!), rolled: [] });
  }

  raise(sign: number): number {
    const known = this._own.get(sign);
    const next = this.rowOf(sign, (known?.lv ?? 0) + 1);
    if (!next) return known ? MapRet.TOP : MapRet.UNFIT;
    if (!this._player.pay(next['升级消耗|s'])) return MapRet.TOO_FEW;
    const fresh = this._roll(next);
    const refined = [...(known?.refined ?? []), ...fresh];
    // What was paid for and not decided yet stays on offer.
    const rolled = known?.rolled.length ? [...known.rolled, ...fresh] : [];
    this._own.set(sign, { talentid: sign, lv: next['等级|d'], refined, rolled });
    this._pets.changed(this.wearersOf(sign));
    return 0;
  }

  /** Offers other attributes, which the player keeps or not. */
  refine(sign: number): number {
    const talent = this._own.get(sign);
    const row = this.rowOf(sign);
    if (!talent || !row?.['是否可洗练|d']) return MapRet.UNFIT;
    if (!this._player.pay(row['洗练消耗|s'])) return MapRet.TOO_FEW;
    talent.rolled = talent.refined.flatMap(({ val1 }) => this._roll(this.rowOf(sign, val1)!));
    this._pets.tell();
    return 0;
  }

  keep(sign: number): number {
    const talent = this._own.get(sign);
    if (!talent?.rolled.length) return MapRet.UNFIT;
    Object.assign(talent, { refined: talent.rolled, rolled: [] });
    this._pets.changed(this.wearersOf(sign));
    return 0;
  }

  /** One of the attributes of a level, with a value between its bounds. */
  private _roll(row: Row<'mydb_pettianfu_tbl'>): stThreeVal[] {
    const pool = numbers(row['随机属性库|s']);
    if (!row['是否获取随机属性ID|d'] || !pool.length) return [];
    const [type, least, most] = oneOf(pool);
    return [{ val1: row['等级|d'], val2: type, val3: least + randomBelow(most - least + 1) }];
  }
}
