/*
 * Registers itself under the contest's activity as the field for its fights, names the contest's
 * page as the one for the end, and shows the barrage from opening to closing unless the player
 * hides it.
 */
import { BarrageManager, CombatFieldBase, SysRef } from '#game';
import { ACT } from './trugaRules';

/** Where fights of the contest are watched. */
export class TurgaField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(ACT, this);
  }

  override get endOpenPanel() {
    return SysRef.trugaChapion;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    BarrageManager.getMe().showByCmder(this, !SysRef.trugaChapion.hideBarrage);
  }

  protected override afterClose(): void {
    super.afterClose();
    BarrageManager.getMe().showByCmder(this, false);
  }
}
