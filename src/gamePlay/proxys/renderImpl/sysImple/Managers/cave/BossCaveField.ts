import type { ManagerBase } from '#game';
import { CardFormatType, MapActType, ModeField, SysRef } from '#game';

/** Where beasts are fought in their nests. */
export class BossCaveField extends ModeField {
  override readonly advice = {
    cardFormatManager: () => SysRef.cardFormatManager.openID(CardFormatType.BOSS_CAVE),
  };
  /** Nobody beats a beast alone. */
  override readonly help = { hint: '伤会留在它身上。歇一歇再战，或邀道友同来' };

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
