import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';
import { AdventureChallengeManager } from './AdventureChallengeManager';

/** Where those fight who are stopped on their way around the marsh. */
export class AdventureField extends ModeField {
  protected override get playsType(): number {
    return MapActType.ADVENTURE_FIELD;
  }
  protected override get home(): ManagerBase {
    return SysRef.adventurefm;
  }

  protected override handleChlgStart(): void {
    AdventureChallengeManager.getMe().closeMe();
  }
}
