import type { pbPetInfo, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { busyCode, isOpenTo, Pets } from '#sample';
import { PetRefusal } from './PetRefusal';

/** Places of heroes by what belongs there. */
const PLACE = 6;

/** Which pet goes with which hero. */
export class PetCompany {
  private readonly _pets = Pets.of(this._player);
  private readonly _place = this._player.table('mydb_opengrids_tbl').find((row) => row['类型|d'] === PLACE);

  constructor(private readonly _player: Player) {}

  join(sign: number, id: number): number {
    const player = this._player;
    const pet = this._pets.owned.get(sign);
    const hero = player.heroes.get(id);
    if (!pet) return PetRefusal.NO_PET;
    if (!hero || !this._place || !isOpenTo(player, hero, this._place)) return PetRefusal.CLOSED;
    if (pet.cardonlyid || hero.petId) return PetRefusal.WORN;
    const busy = busyCode(player, [id], 'havePet');
    if (busy) return busy;
    pet.cardonlyid = id;
    this.show(id, pet);
    this._pets.changed([pet]);
    return 0;
  }

  /** The pet of a hero that has no place for one, such as one whose star was only lent; 0 is none. */
  strayOf(hero: stSingleCardInfo): number {
    return hero.petId && !(this._place && isOpenTo(this._player, hero, this._place)) ? hero.petId : 0;
  }

  leave(sign: number, id: number): number {
    const pet = this._pets.owned.get(sign);
    if (!id || pet?.cardonlyid !== id) return PetRefusal.NO_PET;
    pet.cardonlyid = 0;
    this.show(id);
    this._pets.tell();
    this._player.strengthChanged(id);
    return 0;
  }

  /** The hero is gone, and its pet is free. */
  release(cardonlyid: number): void {
    const pet = this._pets.wornBy(cardonlyid);
    if (!pet) return;
    pet.cardonlyid = 0;
    this._pets.tell();
  }

  /** All see the pet beside its hero. */
  show(cardonlyid: number, pet?: pbPetInfo): void {
    if (this._player.heroes.has(cardonlyid))
      this._player.updateHero({ cardonlyid, petId: pet?.ntype ?? 0, petLev: pet?.nstar ?? 0 });
  }
}
