import type { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { CombatFieldBase } from '../combat/field/CombatFieldBase';

const MAIN_LINE_UP = -1;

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

  /** Asks for a battle. After a defeat it is one tap away, and so is its line-up, whose saving begins it. */
  challenge(ask: () => void, lineUp = () => this._lineUp(ask)): void {
    this.fightAgain = ask;
    this.advice = { cardFormatManager: lineUp };
    ask();
  }

  private _lineUp(ask: () => void): void {
    SysRef.cardFormatManager.openID(MAIN_LINE_UP, () => this.challenge(ask), { battle: this._insTpl?.id }, true);
  }

  /** Whoever has watched a replay finds the records again, which lie over the mode's panel. */
  override checkCloseFieldRelative(openPanel = true): void {
    super.checkCloseFieldRelative(openPanel && !(this._isReplay && this.home?.isOpen));
  }

  override get endOpenPanel(): ManagerBase | null {
    return this.home;
  }
}
