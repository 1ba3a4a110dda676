import type { Hunt } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/curio/digPrice';
import { DRAGON, TOMB } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/curio/digPrice';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const TIMES = [10, 1];

/** 古墓寻宝 and 金龙探宝: the free dig of each day, one for each token, and what so many of them bring. */
export class Digs implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const hunt of [TOMB, DRAGON]) this._dig(hunt);
  }

  private _dig({ kind: type }: Hunt): void {
    for (const times of TIMES) this._keeper.repeat('3.181', { type, times });
    for (const { '序号|d': order } of this._keeper.role.rowsWith('mydb_xunbaojifen_tbl', { '类型|d': type }))
      this._keeper.ask('3.182', { type, order });
  }
}
