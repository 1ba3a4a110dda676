/*
 * Ties fights over convoys to their own play type, listens for the results of those challenges and
 * gives the escort screen as the panel for their end.
 */
import type { ManagerBase } from '#game';
import { MapActType, SysRef, ToldField } from '#game';

/** Where convoys are robbed. */
export class EscortField extends ToldField {
  protected override get playsType(): number {
    return MapActType.ESCORT;
  }

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgRetListener(this.playsType, this, this.handleChlgRet);
  }

  override get endOpenPanel(): ManagerBase {
    return SysRef.escort;
  }
}
