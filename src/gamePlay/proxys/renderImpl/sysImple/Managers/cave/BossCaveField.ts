import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where beasts are fought in their nests. */
export class BossCaveField extends ModeField {
  protected override get playsType(): number {
    return MapActType.DEMON_CAVE;
  }
  protected override get home(): ManagerBase {
    return SysRef.bossCaveManager;
  }

  protected override handleChlgFinish(): void {
    if (this._isReplay) SysRef.funEntranceManager.changeUI2HomeMode(true);
  }
}
