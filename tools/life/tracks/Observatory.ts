import { TowerOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/homeland/TowerOper';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** The deeper one first. */
const POOLS = [1, 0];
const TEN = 1;
const ONE = 0;

/** 观星楼: tickets of the homeland draw what makes constellations. */
export class Observatory implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const param1 of POOLS) {
      this._keeper.ask('2.210', { operate: TowerOper.CHOOSE, param1 });
      for (const count of [TEN, ONE]) this._keeper.repeat('2.210', { operate: TowerOper.DRAW, param1: count });
    }
  }
}
