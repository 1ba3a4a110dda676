import { CrystalAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/levCrystal/CrystalAsk';
import type { Keeper } from '../Keeper';

/** 共鸣水晶: its level opens stars, its blessing strengthens everybody. */
export class Crystal {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    for (const type of [CrystalAsk.COLLECT, CrystalAsk.BLESS, CrystalAsk.RAISE, CrystalAsk.OPEN])
      this._keeper.repeat('58.1', { type });
  }
}
