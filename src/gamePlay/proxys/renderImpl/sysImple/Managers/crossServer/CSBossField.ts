import type { Cret, ManagerBase } from '#game';
import { MapActType, SharedBossField, SysRef } from '#game';

/** Where bosses across servers are fought. */
export class CSBossField extends SharedBossField {
  protected override get playsType(): number {
    return MapActType.CS_BOSS;
  }
  protected override get share(): number {
    return SysRef.csBossManager.Precent;
  }
  override get endOpenPanel(): ManagerBase {
    return SysRef.csBossManager;
  }

  override get damageTold(): number {
    return this.damageDone;
  }

  /** Its life belongs to all who fight it: one battle doesn't show there. */
  override updateGlobalHPBar(cret: Cret): void {
    super.updateGlobalHPBar(cret, { percent: this.share });
  }
}
