import { Coin } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 武神供奉: those for gold, each day. */
export class Offerings implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const row of this._keeper.role.table('mydb_wushengongfeng_tbl'))
      this._keeper.ask('31.231', { index: row['主键|d'], cointype: Coin.GOLD });
  }
}
