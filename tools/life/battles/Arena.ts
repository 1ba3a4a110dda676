import { ArenaQuery } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/arena/ArenaCmd';
import type { Keeper } from '../Keeper';

const DUELS = 5;

/** 论剑台: against the weakest who is offered. */
export class Arena {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    for (let i = 0; i < DUELS; i++) {
      this._keeper.ask('16.6', { querytype: ArenaQuery.INFO });
      const foes = this._keeper.heard('16.7')?.targets ?? [];
      const [weakest] = foes.sort((a, b) => Number(a.fightscore) - Number(b.fightscore));
      if (!weakest) return;
      const onlyid = Number(weakest.onlyid) ? weakest.onlyid : weakest.botid;
      this._keeper.ask('16.6', { querytype: ArenaQuery.FIGHT, onlyid });
    }
    this._keeper.ask('16.6', { querytype: ArenaQuery.BOX });
  }
}
