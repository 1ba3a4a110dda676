import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the left pillar is held. */
export class GodCastLeftField extends ModeField {
  protected override get playsType(): number {
    return MapActType.GODCAST_LEFT;
  }
  protected override get home(): ManagerBase {
    return SysRef.godCastStage;
  }
}
