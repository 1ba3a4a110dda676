import type { AttrPair } from '#game';
import { PetAttrTpl, TplTable } from '#game';
import type { pbPetInfo } from '#netData';
import { PetTpl } from './PetTpl';
import { PetUpStarTpl } from './PetUpStarTpl';

export type OwnPet = Readonly<pbPetInfo>;
type ByStar = Readonly<Record<number, PetTpl>>;

/** All pets by their tables, and those that the player has. */
export class Pets {
  owned: Readonly<Record<number, OwnPet>> = {};
  private _bySign: Readonly<Record<number, ByStar>> | null = null;
  private _byId: ReadonlyMap<number, PetTpl> | null = null;
  private _upStars: ReadonlyMap<number, PetUpStarTpl> | null = null;

  /** `extraRate` is what is added to the share of an attribute. */
  constructor(private readonly _extraRate: (type: number, sign: number) => number) {}

  /** The rows of each pet, by star. */
  get bySign(): Readonly<Record<number, ByStar>> {
    if (this._bySign) return this._bySign;
    const all: Record<number, Record<number, PetTpl>> = {};
    for (const row of TplTable.getTbl(PetTpl).getAll()) {
      all[row.sign] ??= {};
      all[row.sign][row.star] = row;
    }
    this._bySign = all;
    return all;
  }

  get signs(): readonly number[] {
    return Object.keys(this.bySign).map(Number);
  }

  byId(id: number): PetTpl | null {
    this._byId ??= new Map(
      TplTable.getTbl(PetTpl)
        .getAll()
        .map((row) => [row.id, row]),
    );
    return this._byId.get(id) ?? null;
  }

  upStarOf(id: number): PetUpStarTpl | null {
    this._upStars ??= new Map(
      TplTable.getTbl(PetUpStarTpl)
        .getAll()
        .map((row) => [row.petId, row]),
    );
    return this._upStars.get(id) ?? null;
  }

  attrOf(type: number): PetAttrTpl | null {
    return PetAttrTpl.queryByID(type);
  }

  /** Takes the list of the server. Gives the pets that have another star than before. */
  sync(infos: readonly OwnPet[]): { readonly tplOld: PetTpl; readonly tplNew: PetTpl }[] {
    const before = this.owned;
    this.owned = Object.fromEntries(infos.filter(({ ntype }) => this.bySign[ntype]).map((pet) => [pet.ntype, pet]));
    return Object.values(this.owned).flatMap(({ nstar, ntype }) => {
      const tplOld = this.bySign[ntype][before[ntype]?.nstar];
      const tplNew = this.bySign[ntype][nstar];
      return tplOld && tplNew && tplOld !== tplNew ? [{ tplOld, tplNew }] : [];
    });
  }

  /** As it is shown: the row of its star, the lowest one if the player lacks it. */
  viewOf(sign: number): PetTpl | null {
    const rows = this.bySign[sign];
    if (!rows) return null;
    const own = this.owned[sign];
    const row = rows[own?.nstar] ?? Object.values(rows)[0];
    return Object.assign(row, { unlock: !!own, cardOnlyid: own?.cardonlyid ?? 0, attrs: this._sharesOf(row) });
  }

  /** Those of the player. */
  get views(): PetTpl[] {
    return Object.keys(this.owned).flatMap((sign) => this.viewOf(Number(sign)) ?? []);
  }

  wornBy(onlyId: number): PetTpl | null {
    const worn = onlyId ? Object.values(this.owned).find(({ cardonlyid }) => cardonlyid === onlyId) : undefined;
    return worn ? this.viewOf(worn.ntype) : null;
  }

  private _sharesOf({ attr, sign }: PetTpl): AttrPair[] {
    return attr.map(({ type, value }) => ({ type, value: value + this._extraRate(type, sign) }));
  }
}
