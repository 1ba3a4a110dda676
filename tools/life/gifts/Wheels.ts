import { needs, WheelAsk } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/turnTable/wheelRules';
import type { Keeper } from '../Keeper';

const SINGLE = 1;

/** 转轮: a turn for each ticket. */
export class Wheels {
  constructor(private readonly _keeper: Keeper) {}

  turn(): void {
    for (const zhuanpantype of needs.keys())
      this._keeper.repeat('2.44', { querytype: WheelAsk.TURN, zhuanpantype, parm1: SINGLE });
  }
}
