import { EscortOpt } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/Escort/escortRules';
import type { Keeper } from '../Keeper';

/** 护商: what has arrived is unloaded, and the next one leaves. */
export class Convoys {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    this._keeper.ask('31.119', { opttype: EscortOpt.EOT_GETPRIZE });
    this._keeper.ask('31.119', { opttype: EscortOpt.EOT_ESCORT });
  }
}
