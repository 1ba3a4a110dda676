import { DaofaStep } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/zhujue/DaofaStep';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** Those that go into battles. */
const CAST = 3;

/** 道法: what the keeper casts comes first, then all others by turns, as low stages are cheap. */
export class Arts implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const arts = [...new Set(this._keeper.role.table('mydb_huashendaofa_tbl').map((row) => row['标识ID|d']))];
    const grow = (index: number): boolean =>
      Object.values(DaofaStep).some((gradetype) => this._keeper.ask('3.52', { index, gradetype }));
    for (const index of arts.slice(0, CAST)) while (grow(index));
    while (arts.filter(grow).length);
  }
}
