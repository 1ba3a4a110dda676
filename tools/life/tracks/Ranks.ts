import { Ask } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/juewei/jueweiRules';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 爵位: as soon as its tasks are done; it pays once and each day. */
export class Ranks implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    // To rise takes nothing and brings nothing by itself.
    const ranks = this._keeper.role.table('mydb_juewei_tbl').keys();
    for (const level of ranks) {
      this._keeper.ask('28.231', { type: Ask.RISE });
      this._keeper.ask('28.231', { type: Ask.REWARD, level });
    }
    this._keeper.ask('28.231', { type: Ask.DAILY });
  }
}
