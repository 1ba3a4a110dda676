import { RACE_TEAM, RaceAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/race/raceTower';
import { LineUps } from '../heroes/LineUps';
import type { Keeper } from '../Keeper';

const CAMPS = [0, 1, 2, 3, 4, 5];

/** 阵营塔: heroes of the camp whose tower is open, floor by floor; the tries that are left sweep the last one. */
export class CampTowers {
  private readonly _lineUps = new LineUps(this._keeper);

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { heroes, team } = this._keeper;
    for (const camp of CAMPS) {
      this._lineUps.save(
        RACE_TEAM,
        team.sixOf((hero) => heroes.campOf(hero) === camp),
      );
      while (this._keeper.fight('16.63', { querytype: RaceAsk.FIGHT, parm1: camp, parm3: this._floorOf(camp) + 1 }));
      this._keeper.repeat('16.63', { querytype: RaceAsk.SWEEP, parm1: camp, parm3: this._floorOf(camp) });
    }
  }

  private _floorOf(camp: number): number {
    const floor = this._keeper.heard('16.62')?.orders.find(({ itemid }) => itemid === camp);
    return Number(floor?.itemcount ?? 0);
  }
}
