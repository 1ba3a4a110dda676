import type { Role } from '#server/game/Role';
import { dutyOf } from '#server/heroes/duties';
import type { Hero, Roster } from './Roster';
import { Job } from './Roster';

const SIX = 6;
/** By job. No team of one job beats a mixed one. */
const MOST = [2, 3, 3, 2];
const RARE = 3;
/** More copies than that don't count yet. */
const COPIES = 4;
/** Until then a new favourite costs little. */
const FIRST_DAYS = 4;

/** Who fights, and who gets the stars: both are six, and soon the same ones. */
export class Team {
  /** From the front to the back. */
  fighters: readonly Hero[] = [];
  /** Whoever has the most copies gets the farthest: once chosen, they stay. */
  favourites: readonly Hero[] = [];
  /** Who stood where in a victory after defeats, by their signs: the same six stand like that again. */
  order: readonly number[] = [];

  constructor(
    private readonly _role: Role,
    private readonly _heroes: Roster,
  ) {}

  choose(): void {
    const all = this._heroes.bestOfEach;
    const rare = all.filter((hero) => this._heroes.qualityOf(hero) >= RARE);
    this.favourites = this._mixed(rare, (hero) => this._promiseOf(hero));
    const six = this._mixed(this.free, (hero) => this._strengthOf(hero));
    const placeOf = (hero: Hero): number => this.order.indexOf(this._heroes.signOf(hero));
    const isKnown = six.every((hero) => placeOf(hero) >= 0);
    const ranked = isKnown ? placeOf : (hero: Hero): number => this._heroes.jobOf(hero);
    this.fighters = six.sort((a, b) => ranked(a) - ranked(b));
  }

  /** The best of each who may fight. */
  get free(): Hero[] {
    return this._heroes.bestOfEach.filter(({ cardonlyid }) => !dutyOf(this._role, cardonlyid, 'fight'));
  }

  /** The strongest six who fit, for a mode that doesn't take everybody. */
  sixOf(fits: (hero: Hero) => boolean): Hero[] {
    const heroes = this._heroes;
    return this.free
      .filter(fits)
      .sort((a, b) => heroes.starOf(b) - heroes.starOf(a) || b.lev - a.lev)
      .slice(0, SIX);
  }

  /** Nobody gives them away. */
  keeps({ cardonlyid }: Hero): boolean {
    return [...this.fighters, ...this.favourites].some((hero) => hero.cardonlyid === cardonlyid);
  }

  /** Their copies are for their own stars. */
  isDear(hero: Hero): boolean {
    const dear = this._role.serverDay < FIRST_DAYS ? [...this.fighters, ...this.favourites] : this.favourites;
    return dear.some((each) => this._heroes.signOf(each) === this._heroes.signOf(hero));
  }

  /** Somebody who heals, somebody who bears blows, then the best of the others. */
  private _mixed(heroes: readonly Hero[], worthOf: (hero: Hero) => number): Hero[] {
    const jobOf = (hero: Hero): number => this._heroes.jobOf(hero);
    const ranked = heroes.map((hero) => ({ hero, worth: worthOf(hero) })).sort((a, b) => b.worth - a.worth);
    const best = ranked.map(({ hero }) => hero);
    const six = [Job.HEALER, Job.GUARD].flatMap((job) => best.find((hero) => jobOf(hero) === job) ?? []);
    const isWanted = (hero: Hero): boolean =>
      !six.includes(hero) && six.filter((each) => jobOf(each) === jobOf(hero)).length < MOST[jobOf(hero)];
    for (const hero of best) if (six.length < SIX && isWanted(hero)) six.push(hero);
    for (const hero of best) if (six.length < SIX && !six.includes(hero)) six.push(hero);
    return six;
  }

  private _strengthOf(hero: Hero): number {
    const heroes = this._heroes;
    const quality = heroes.qualityOf(hero);
    const copies = Math.min(COPIES, heroes.copiesOf(hero));
    return 1000 * heroes.starOf(hero) + 330 * copies + 120 * quality + 2 * hero.lev - (quality < RARE ? 900 : 0);
  }

  private _promiseOf(hero: Hero): number {
    const heroes = this._heroes;
    const copies = Math.min(COPIES, heroes.copiesOf(hero));
    const isChosen = this.favourites.some((each) => heroes.signOf(each) === heroes.signOf(hero));
    const loyalty = this._role.serverDay > FIRST_DAYS ? 900 : 200;
    return 300 * heroes.starOf(hero) + 200 * copies + (isChosen ? loyalty : 0);
  }
}
