import { LianQiOperate } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/lianqi/LianQiOperate';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 炼器: the treasures of all heroes open them. */
export class Artifacts implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const baseid of new Set(this._keeper.role.table('mydb_lianqi_tbl').map((row) => row['标识ID|d'])))
      for (const operate of [LianQiOperate.Unlock, LianQiOperate.LevelUp])
        this._keeper.repeat('30.20', { operate, baseid });
  }
}
