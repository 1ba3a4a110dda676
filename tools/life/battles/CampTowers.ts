import { RACE_TEAM, RaceAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/race/raceTower';
import { LineUps } from '../heroes/LineUps';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';

const CAMPS = [0, 1, 2, 3, 4, 5];
const SIX = 6;

/** 阵营塔: those that are open, floor by floor; the tries that are left sweep the last one. */
export class CampTowers {
  private readonly _lineUps = new LineUps(this._keeper);

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    for (const camp of CAMPS) this._climb(camp);
    for (const camp of CAMPS)
      this._keeper.repeat('16.63', { querytype: RaceAsk.SWEEP, parm1: camp, parm3: this._floorOf(camp) });
  }

  private _climb(camp: number): void {
    do this._lineUps.save(RACE_TEAM, this._teamFor(camp));
    while (this._keeper.fight('16.63', { querytype: RaceAsk.FIGHT, parm1: camp, parm3: this._floorOf(camp) + 1 }));
  }

  /** As many of the camp as the next floor asks for, and the best of the others. */
  private _teamFor(camp: number): Hero[] {
    const { heroes, role, team } = this._keeper;
    const next = role.rowWith('mydb_zhongzuta_tbl', {
      '种族|d': camp,
      '轮数|d': this._keeper.heard('16.62')?.wave ?? 1,
      '序号|d': this._floorOf(camp) + 1,
    });
    const own = team.sixOf((hero) => heroes.campOf(hero) === camp).slice(0, next?.['阵营要求|d']);
    return [...own, ...team.fighters.filter((hero) => !own.includes(hero))]
      .slice(0, SIX)
      .sort((a, b) => heroes.jobOf(a) - heroes.jobOf(b));
  }

  private _floorOf(camp: number): number {
    const floor = this._keeper.heard('16.62')?.orders.find(({ itemid }) => itemid === camp);
    return Number(floor?.itemcount ?? 0);
  }
}
