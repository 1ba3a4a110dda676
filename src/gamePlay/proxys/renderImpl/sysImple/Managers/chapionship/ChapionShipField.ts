/*
 * Hosts the fights of the championship: it registers itself for their map type and names the
 * championship manager as endOpenPanel. Opening it shows the barrage unless the player has hidden
 * it, and closing takes it away.
 */
import { CombatFieldBase, MapActType, SysRef } from '#game';
import { BarrageChild } from './BarrageChild';

/** Where fights of the championship are watched. */
export class ChapionShipField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(MapActType.CHAPIONSHIP, this);
  }

  override get endOpenPanel() {
    return SysRef.chapionShipManager;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    BarrageChild.getMe().showByCmder(this, !SysRef.chapionShipManager.hideBarrage);
  }

  protected override afterClose(): void {
    super.afterClose();
    BarrageChild.getMe().showByCmder(this, false);
  }
}
