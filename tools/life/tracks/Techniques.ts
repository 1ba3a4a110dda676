import { Technique } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/zhujue/Technique';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 功法: a point for each by turns. */
export class Techniques implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const ids = [...new Set(this._keeper.role.table('mydb_huashengongfa_tbl').map((row) => row['ID|d']))];
    while (ids.filter((baseid) => this._keeper.ask('30.11', { operate: Technique.RAISE, baseid })).length);
  }
}
