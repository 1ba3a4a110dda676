import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { SysRef } from '../../SysRef';
import { CombatFieldBase } from '../combat/field/CombatFieldBase';
import { ChlgFailPanel } from '../combat/results/ChlgFailPanel';
import { ChlgRwdPanel } from '../combat/results/ChlgRwdPanel';
import type { GridEntry } from '../grid/GridItem';
import { HeldResult } from '../item/HeldResult';

/** Where battles play whose end and gains the server has told before they begin. */
export abstract class ToldField extends CombatFieldBase {
  private _gains: readonly GridEntry[] = [];
  private readonly _held = new HeldResult('battle');

  /** Of `MapActType`. A getter, as it is asked before fields have their values. */
  protected abstract get playsType(): number;

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(this.playsType, this);
    this._reqChlgRet = false;
  }

  /** With `skips`, only how it ended shows. */
  playTold(record: FightResult, gains: readonly GridEntry[], skips = this.resultOnly): void {
    if (SysRef.combatChlgManager.isToldAgain(record, this)) return;
    // One that the player has left still plays.
    if (this.chlgInfo) this.overtake();
    this._gains = gains;
    this.resultOnly = skips;
    this.open2Combat = !this.isOpen;
    this._held.hold(gains);
    SysRef.combatChlgManager.handleChlgCombat(record, false, 0, this);
  }

  override finishChlg(noCombat = false): void {
    const { _chlgInfo: record, _insTpl: row, isOpen, isWatched } = this;
    super.finishChlg(noCombat);
    if (isWatched || !record || !row) return;
    this._held.show();
    if (isOpen || this.resultOnly) this.showEnd(record.win, this._gains, row.id);
    else SysRef.combatChlgManager.tellBrought(this._gains);
  }

  protected showEnd(win: boolean, gains: readonly GridEntry[], insid: number): void {
    if (win) ChlgRwdPanel.getMe().showPanel({ rwds: [...gains] }, this.playsType, false, insid);
    else ChlgFailPanel.getMe().showPanel(this.playsType, insid);
  }
}
