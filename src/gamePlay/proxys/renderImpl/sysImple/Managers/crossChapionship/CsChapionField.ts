import { BarrageManager, CombatFieldBase, MapActType, SysRef } from '#game';

/** Where fights between servers are watched. */
export class CsChapionField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(MapActType.CS_CHAPION, this);
  }

  override get endOpenPanel() {
    return SysRef.csChapion;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    BarrageManager.getMe().showByCmder(this, !SysRef.csChapion.hideBarrage);
  }

  protected override afterClose(): void {
    super.afterClose();
    BarrageManager.getMe().showByCmder(this, false);
  }
}
