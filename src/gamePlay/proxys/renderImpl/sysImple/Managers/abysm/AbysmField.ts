import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the stages of the corridor are fought. */
export class AbysmField extends ModeField {
  protected override get playsType(): number {
    return MapActType.ABYSM;
  }
  protected override get home(): ManagerBase {
    return SysRef.abysmManager;
  }
}
