import { PetEggOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/homeland/PetEggOper';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const AT_ONCE = 10;

/** 兽蛋: all hatch, and each time the wish for a better one comes nearer. */
export class Eggs implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const row of this._keeper.role.table('mydb_jiayuanyishou_tbl'))
      for (const param2 of [AT_ONCE, 1])
        this._keeper.repeat('2.212', { operate: PetEggOper.OPEN, param1: row['异兽蛋品质|d'], param2 });
    this._keeper.repeat('2.212', { operate: PetEggOper.CLAIM });
  }
}
