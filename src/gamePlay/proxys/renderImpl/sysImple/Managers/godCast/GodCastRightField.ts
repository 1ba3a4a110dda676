import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the right pillar is held. */
export class GodCastRightField extends ModeField {
  protected override get playsType(): number {
    return MapActType.GODCAST_RIGHT;
  }
  protected override get home(): ManagerBase {
    return SysRef.godCastStage;
  }
}
