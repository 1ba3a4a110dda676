import { EscortOpt } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/Escort/escortRules';
import type { Keeper } from '../Keeper';

/** From that level on the shop of convoys sells 神装 for their seals: the best goods are worth their jade. */
const BEST_GOODS = 89;
const TO_BEST = 1;

/** 护商: what has arrived is unloaded, and the next one leaves. */
export class Convoys {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    this._keeper.ask('31.119', { opttype: EscortOpt.EOT_GETPRIZE });
    if (this._keeper.role.level >= BEST_GOODS)
      this._keeper.ask('31.119', { opttype: EscortOpt.EOT_REFRESH, param2: TO_BEST });
    this._keeper.ask('31.119', { opttype: EscortOpt.EOT_ESCORT });
  }
}
