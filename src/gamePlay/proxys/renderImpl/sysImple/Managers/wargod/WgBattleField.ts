import { ContestField, SysRef } from '#game';
import { ACT } from './tournamentRules';

/** Where fights of the tournament are watched again. */
export class WgBattleField extends ContestField {
  protected get act(): number {
    return ACT;
  }

  override get endOpenPanel() {
    return SysRef.wbInfoManager;
  }
}
