import { Grade } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/relic/relicRules';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const RELICS = [1, 2, 3, 4, 5];
const TASKS = [0, 1, 2, 3, 4];

/** 法器: one of them sounds in each battle; all strengthen everybody. */
export class Relics implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const index of RELICS) {
      for (const taskindex of TASKS) this._keeper.ask('3.50', { index, taskindex });
      for (const gradetype of [Grade.SKILL, Grade.REFINE, Grade.EMBLEM])
        this._keeper.repeat('3.52', { index, gradetype });
    }
    // By turns: low levels are cheap.
    while (RELICS.filter((index) => this._keeper.ask('3.52', { index, gradetype: Grade.LEVEL })).length);
  }
}
