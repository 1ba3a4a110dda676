import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the battles of the divine pillar are fought. */
export class SG_GodCastField extends ModeField {
  protected override get playsType(): number {
    return MapActType.SG_GODCAST;
  }
  protected override get home(): ManagerBase {
    return SysRef.sg_godCastManager;
  }
}
