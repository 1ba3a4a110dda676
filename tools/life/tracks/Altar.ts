import { ConferOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/conferGod/conferRules';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** Heroes with fewer stars don't stand there. */
const LEAST_STAR = 9;
/** The core of the altar is the last one. */
const PLACES = [6, 5, 4, 3, 2, 1];

/** 封神台: heroes stand there for their camp, and fight all the same. */
export class Altar implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { heroes, role } = this._keeper;
    const ready = heroes.all
      .filter((hero) => heroes.starOf(hero) >= LEAST_STAR && !role.workOf(hero.cardonlyid))
      .sort((a, b) => heroes.starOf(b) - heroes.starOf(a));
    for (const hero of ready) {
      const { cardonlyid: onlyid } = hero;
      const asked = { mType: ConferOper.PLACE, camp: heroes.campOf(hero), onlyid };
      for (const index of PLACES) if (!role.workOf(onlyid)) this._keeper.ask('2.130', { ...asked, index });
    }
  }
}
