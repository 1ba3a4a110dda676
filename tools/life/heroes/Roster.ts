import type { stSingleCardInfo } from '#netData';
import type { Role } from '#server/game/Role';
import { dutyOf } from '#server/heroes/duties';
import type { Row } from '#server/Player';

export type Hero = stSingleCardInfo;

export const Job = { GUARD: 0, FIGHTER: 1, CASTER: 2, HEALER: 3 } as const;

/** All heroes that the player has, and what the tables say of them. */
export class Roster {
  constructor(private readonly _role: Role) {}

  get all(): Hero[] {
    return [...this._role.heroes.values()];
  }

  /** Heroes that still have room. */
  get room(): number {
    return this._role.heroPlaces.size - this._role.heroes.size;
  }

  formOf({ cardid }: Hero): Row<'mydb_cardobj_tbl'> {
    return this._role.row('mydb_cardobj_tbl', cardid)!;
  }

  starOf(hero: Hero): number {
    return this.formOf(hero)['星级|d'];
  }

  campOf(hero: Hero): number {
    return this.formOf(hero)['阵营|d'];
  }

  jobOf(hero: Hero): number {
    return this.formOf(hero)['职业|d'];
  }

  qualityOf(hero: Hero): number {
    return this.formOf(hero)['品质|d'];
  }

  /** Who it is, whatever its star. */
  signOf({ cardid }: Pick<Hero, 'cardid'>): number {
    return Math.floor(cardid / 100);
  }

  copiesOf(hero: Hero): number {
    return this.all.filter((each) => this.signOf(each) === this.signOf(hero)).length;
  }

  /** The one with the most stars of each. */
  get bestOfEach(): Hero[] {
    const best = new Map<number, Hero>();
    for (const hero of this.all) {
      const known = best.get(this.signOf(hero));
      if (!known || this._worthOf(hero) > this._worthOf(known)) best.set(this.signOf(hero), hero);
    }
    return [...best.values()];
  }

  bestOf(sign: number): Hero | undefined {
    return this.bestOfEach.find((hero) => this.signOf(hero) === sign);
  }

  /** It fights, or serves somebody. */
  isBusy({ cardonlyid }: Hero): boolean {
    return dutyOf(this._role, cardonlyid) !== 0;
  }

  private _worthOf(hero: Hero): number {
    return 1000 * this.starOf(hero) + hero.lev;
  }
}
