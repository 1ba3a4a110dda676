import type { pbPetInfo } from '#netData';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 灵宠: all that can be had, each with a hero; those who know each other strengthen all. */
export class Pets implements Track {
  constructor(private readonly _keeper: Keeper) {}

  /** The best first. */
  static owned(keeper: Keeper): pbPetInfo[] {
    return (keeper.heard('13.66')?.infos ?? []).sort((a, b) => b.nstar - a.nstar || b.level - a.level);
  }

  grow(): void {
    const { role } = this._keeper;
    for (const ntype of new Set(role.table('mydb_pet_tbl').map((row) => row['战灵标识|d']))) {
      this._keeper.ask('13.67', { ntype });
      this._keeper.repeat('13.70', { ntype });
    }
    this._accompany();
    for (const ntype of new Set(role.table('mydb_petjiban_tbl').map((row) => row['羁绊ID|d'])))
      this._keeper.repeat('13.73', { ntype });
  }

  private _accompany(): void {
    const { role, team } = this._keeper;
    for (const { cardonlyid } of team.fighters) {
      const free = Pets.owned(this._keeper).find((pet) => !pet.cardonlyid);
      if (free && !role.heroes.get(cardonlyid)?.petId) this._keeper.ask('13.68', { ntype: free.ntype, cardonlyid });
    }
  }
}
