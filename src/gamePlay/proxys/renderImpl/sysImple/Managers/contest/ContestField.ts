import type { FightResult } from '../../../../logicImpl/cmd/pbFightResultCus';
import { SysRef } from '../../SysRef';
import { CombatFieldBase } from '../combat/CombatFieldBase';
import type { Outcome } from './ContestResult';
import { ContestResult } from './ContestResult';

/** Where players fight each other. The server has decided before it begins, so nobody asks for a result. */
export abstract class ContestField extends CombatFieldBase {
  private _outcome: Outcome | null = null;

  /** One of `MapActType`. */
  protected abstract get act(): number;

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(this.act, this);
    this._reqChlgRet = false;
  }

  /** Plays a fight, unless the player skips it, and shows how it ended. */
  fightOut(record: FightResult, outcome: Outcome, skips = false): void {
    this._outcome = outcome;
    if (skips) this._tell();
    else SysRef.combatChlgManager.handleChlgCombat(record);
  }

  override finishChlg(noCombat = false): void {
    // Who gives up has lost already: nothing waits for the server.
    SysRef.combatInfoManager.disContinue = false;
    super.finishChlg(noCombat);
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    if (this._isReplay) return;
    if (isOpenWhenFinish) this._tell();
    else this._outcome = null;
  }

  private _tell(): void {
    const outcome = this._outcome;
    this._outcome = null;
    if (outcome) ContestResult.getMe().show(outcome, () => this.checkCloseFieldRelative());
    else this.checkCloseFieldRelative();
  }
}
