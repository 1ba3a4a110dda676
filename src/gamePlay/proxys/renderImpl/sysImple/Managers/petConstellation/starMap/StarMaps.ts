import type { pbPetInfo, pbPetStarMap } from '#netData';
import type { Player } from '#sample';
import { numbers, Pets } from '#sample';
import { belongsTo, MapRet, PetMapCondEnum, unmetOf } from '../starMapRules';
import type { Constellations } from './Constellations';

/** Each pet's star map: it rises, its boxes open, and constellations stand in them. */
export class StarMaps {
  private readonly _pets = Pets.of(this._player);
  private readonly _levels = this._player.table('mydb_petshengji_tbl');
  private readonly _boxes = this._player
    .table('mydb_petgezi_tbl')
    .map((row) => ({ row, conditions: numbers(row['解锁条件|s']) }));

  constructor(
    private readonly _player: Player,
    private readonly _constellations: Constellations,
  ) {}

  raise(pet: pbPetInfo): number {
    const next = this._levels.find((row) => row['等级|d'] === pet.level + 1);
    if (!next) return MapRet.TOP;
    if (this._mustOpen(pet)) return MapRet.CLOSED;
    if (pet.nstar < Number(next['升级星级条件|s'])) return MapRet.STAR;
    if (!this._player.pay(next['升级消耗|s'])) return MapRet.TOO_FEW;
    pet.level++;
    this._player.did('petMap');
    this._pets.changed([pet]);
    return 0;
  }

  open(pet: pbPetInfo, id: number): number {
    const box = this._boxOf(pet, id);
    if (!box || this._seatOf(pet, id)) return MapRet.UNFIT;
    const [unmet] = unmetOf(box.conditions, pet) ?? [];
    if (unmet) return unmet === PetMapCondEnum.PETSTAR ? MapRet.STAR : MapRet.BEFORE;
    if (!this._player.pay(box.row['解锁消耗|s'])) return MapRet.TOO_FEW;
    pet.box.push({ itemid: id, itemcount: 0 });
    this._pets.changed([pet]);
    return 0;
  }

  /** Sets a constellation into a box, or takes it out without `talentid`. */
  wear(pet: pbPetInfo, { boxid, pettype2, talentid }: pbPetStarMap): number {
    const seat = this._seatOf(pet, boxid);
    if (!seat) return MapRet.CLOSED;
    const from = this._pets.owned.get(pettype2);
    if (talentid) {
      const fits = this._boxOf(pet, boxid)!.row['穿戴星宿类型|s'].split('|').map(Number);
      const row = this._constellations.rowOf(talentid);
      if (!this._constellations.has(talentid) || !row || !fits.includes(row['品质|d'])) return MapRet.UNFIT;
      const wearers = this._constellations.wearersOf(talentid);
      if (wearers.includes(pet)) return MapRet.WORN;
      if (from && !wearers.includes(from)) return MapRet.UNFIT;
      // When as many wear it as may, one of them must give it up.
      if (!from && wearers.length >= row['穿戴人数|d']) return MapRet.WORN;
      const given = from?.box.find(({ itemcount }) => Number(itemcount) === talentid);
      if (given) given.itemcount = 0;
    }
    seat.itemcount = talentid;
    this._pets.changed(from ? [pet, from] : [pet]);
    return 0;
  }

  /** What its map and the constellations there give a pet. */
  strengthOf(pet: pbPetInfo): { attrs: string; cp: number } {
    const worn = this._constellations.wornIn(pet);
    const level = this._levels.find((row) => row['等级|d'] === pet.level);
    const opened = pet.box.map(({ itemid }) => this._boxOf(pet, itemid)?.row['解锁属性|s'] ?? '');
    const refined = worn.flatMap((talent) => talent.refined.map(({ val2, val3 }) => `${val2}_${val3}`));
    return {
      attrs: [level?.['等级属性|s'], ...opened, ...refined].filter(Boolean).join('|'),
      cp: worn.reduce((sum, { talentid }) => sum + (this._constellations.rowOf(talentid)?.['战力加成|d'] ?? 0), 0),
    };
  }

  private _boxOf({ ntype }: pbPetInfo, id: number) {
    return this._boxes.find(({ row }) => row['战灵标识|d'] === ntype && row['格子ID|d'] === id);
  }

  private _seatOf(pet: pbPetInfo, id: number) {
    return pet.box.find(({ itemid }) => itemid === id);
  }

  private _mustOpen(pet: pbPetInfo): boolean {
    return this._boxes.some(
      ({ conditions, row }) =>
        row['战灵标识|d'] === pet.ntype && belongsTo(conditions, pet.level) && !this._seatOf(pet, row['格子ID|d']),
    );
  }
}
