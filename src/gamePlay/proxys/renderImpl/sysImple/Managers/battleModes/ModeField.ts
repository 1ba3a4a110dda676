import type { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { CombatFieldBase } from '../combat/CombatFieldBase';

/** Where the battles of a mode are fought: its result panels follow, and from them the way back. */
export abstract class ModeField extends CombatFieldBase {
  /** Of `MapActType`. A getter, as it is asked before fields have their values. */
  protected abstract get playsType(): number;
  /** The panel that the player comes back to. */
  protected abstract get home(): ManagerBase | null;

  protected override initManager(): void {
    super.initManager();
    const { combatChlgManager } = SysRef;
    combatChlgManager.registerChlgField(this.playsType, this);
    combatChlgManager.registerChlgRetListener(this.playsType, this, this.handleChlgRet);
  }

  override get endOpenPanel(): ManagerBase | null {
    return this.home;
  }
}
