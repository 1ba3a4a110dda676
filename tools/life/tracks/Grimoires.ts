import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const WEAR = 2;
const PLACES = [0, 1, 2, 3, 4];

/** 秘籍: each goes to the first who has a place for it. */
export class Grimoires implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { team } = this._keeper;
    const free = (this._keeper.heard('3.166')?.infos ?? []).filter(({ cardonlyid }) => !cardonlyid);
    for (const { onlyid } of free)
      team.fighters.some(({ cardonlyid }) => PLACES.some((cardpos) => this._give(onlyid, cardonlyid, cardpos)));
  }

  private _give(onlyid: number | string, cardonlyid: number, cardpos: number): boolean {
    const taken = this._keeper.role.heroes.get(cardonlyid)?.grimoires ?? [];
    if (taken[cardpos]?.itemid) return false;
    this._keeper.ask('3.167', { operate: WEAR, onlyid, cardonlyid, cardpos });
    return this._keeper.answer('3.167')?.ret === 0;
  }
}
