import { DaofaStep } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/zhujue/DaofaStep';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 道法: what the keeper casts. The first three go into battles: they come first. */
export class Arts implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const arts = new Set(this._keeper.role.table('mydb_huashendaofa_tbl').map((row) => row['标识ID|d']));
    const steps = Object.values(DaofaStep);
    for (const index of arts) while (steps.some((gradetype) => this._keeper.ask('3.52', { index, gradetype })));
  }
}
