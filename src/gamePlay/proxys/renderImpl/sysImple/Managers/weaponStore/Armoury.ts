import type { AttrEntry, AttrPair } from '#game';
import { AttrType } from '#game';
import type { pbSyncShenbing } from '#netData';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';
import { WeaponStoreUpstarTpl } from './WeaponStoreUpstarTpl';

/** A weapon that the player has. */
export interface OwnWeapon {
  readonly id: number;
  /** 1 when it is awakened. */
  readonly awake: number;
  readonly lvl: number;
  readonly star: number;
  /** How far its star's task is. */
  readonly task: number;
  readonly pieNum: number;
}

const FRESH = { awake: 0, lvl: 1, star: 1, task: 0 } as const;

/** The player's divine weapons and pieces, and what all of them together give. */
export class Armoury {
  /** What was spent on weapons so far. */
  spent = 0;
  /** Boxes opened for jade this week. */
  bought = 0;
  private _owned = new Map<number, OwnWeapon>();
  private _pieces = new Map<number, { readonly num: number }>();
  private _attrs: readonly AttrEntry[] | null = null;

  /** `normal` is there without any weapon. */
  constructor(private readonly _normal: readonly AttrPair[]) {}

  /** What the server tells takes the place of all before. */
  take({ delRes = 0, infos = [], shenbingOpenBox = 0, suipian = [] }: Partial<pbSyncShenbing>): void {
    this.spent = Number(delRes);
    this.bought = shenbingOpenBox;
    this._owned = new Map(
      infos.map(({ nAwake, nId, nLev, nStar, nTaskVal }) => [
        nId,
        { id: nId, awake: nAwake, lvl: nLev, star: nStar, task: nTaskVal, pieNum: 0 },
      ]),
    );
    this._pieces = new Map(suipian.map(({ itemcount, itemid }) => [itemid, { num: Number(itemcount) }]));
    this._attrs = null;
  }

  get(id: number): OwnWeapon | null {
    return this._owned.get(id) ?? null;
  }

  get count(): number {
    return this._owned.size;
  }

  getPieces(pieceId: number): { readonly num: number } | null {
    return this._pieces.get(pieceId) ?? null;
  }

  piecesOf(id: number): number {
    return this.getPieces(WeaponStoreBasicsTpl.queryByID(id)?.pieceId ?? 0)?.num ?? 0;
  }

  /** It has all its stars, and is awakened if it can be: it needs no more pieces. */
  isComplete(id: number): boolean {
    const weapon = this.get(id);
    if (!weapon || weapon.star < (WeaponStoreUplvlTpl.queryByID(id)?.maxStar ?? 0)) return false;
    return weapon.awake > 0 || !WeaponStoreBasicsTpl.queryByID(id)?.awakeDesc;
  }

  /** What a weapon gives to every hero, now or after a step: one that isn't made yet as it will begin. */
  attrsOf(id: number, step: Partial<OwnWeapon> = {}): AttrEntry[] {
    const { awake, lvl, star, task } = { ...(this.get(id) ?? FRESH), ...step };
    const row = WeaponStoreUpstarTpl.find(id, star, awake);
    // Its main attribute stays the first.
    const sum = (WeaponStoreUplvlTpl.queryByIDNLev(id, lvl)?.attrArr ?? []).map((attr) => ({ ...attr }));
    if (row) AttrType.addAttrs(sum, [...taskAttr(row, task), ...asPair(row.cardAttrArr)]);
    return sum;
  }

  // --- What the collection gives
  /** To every hero. */
  get attrs(): readonly AttrEntry[] {
    if (this._attrs) return this._attrs;
    const sum = this._levelAttrs();
    const stars = this._stars();
    for (const [{ task }, row] of stars) AttrType.addAttrs(sum, taskAttr(row, task));
    for (const [, { cardAttrArr }] of stars) AttrType.addAttrs(sum, asPair(cardAttrArr));
    this._attrs = sum;
    return sum;
  }

  get power(): number {
    return this._levelAttrs().reduce((sum, { type, value }) => sum + AttrType.toCP(type, value), 0);
  }

  get petAttrs(): AttrEntry[] {
    return AttrType.combineAttrs(
      [],
      this._stars().flatMap(([, row]) => row.warSpiAttrArr),
    );
  }

  special(type: number): number {
    if (type <= 0) return 0;
    return this._stars().reduce((sum, [, row]) => sum + (row.specialType === type ? row.specialValue : 0), 0);
  }

  private _levelAttrs(): AttrEntry[] {
    const sum = this._normal.map((attr) => ({ ...attr }));
    for (const { id, lvl } of this._owned.values())
      AttrType.addAttrs(sum, WeaponStoreUplvlTpl.queryByIDNLev(id, lvl)?.attrArr ?? []);
    return sum;
  }

  /** The row that counts for each weapon now. */
  private _stars(): (readonly [OwnWeapon, WeaponStoreUpstarTpl])[] {
    return [...this._owned.values()].flatMap((weapon) => {
      const row = WeaponStoreUpstarTpl.find(weapon.id, weapon.star, weapon.awake);
      return row ? [[weapon, row] as const] : [];
    });
  }
}

const asPair = ([type, value]: readonly number[], times = 1): AttrPair[] =>
  type ? [{ type, value: (value ?? 0) * times }] : [];

function taskAttr({ oneTaskAttr, taskParm, taskParmMax }: WeaponStoreUpstarTpl, done: number): AttrPair[] {
  if (!taskParmMax || !taskParm) return [];
  return asPair(oneTaskAttr, Math.floor(Math.min(done, taskParmMax) / taskParm));
}
