import { timer } from '#engine';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { SysRef } from '../../SysRef';
import { CombatFieldBase } from '../combat/field/CombatFieldBase';
import type { GridEntry } from '../grid/GridItem';
import { HeldResult } from '../item/HeldResult';
import { ItemGetPanel } from '../item/ItemGetPanel';
import type { Outcome } from './ContestResult';
import { ContestResult } from './ContestResult';

/** Ms after which a battle looks again whether the screen is free. */
const PATIENCE = 1000;

/** Where players fight each other. The server has decided before it begins, so nobody asks for a result. */
export abstract class ContestField extends CombatFieldBase {
  /** The player's rank as the fight was asked for, 0 for none: the new one may be told before the fight. */
  oldRank = 0;
  private _outcome: Outcome | null = null;
  private readonly _held = new HeldResult('battle');
  /** The battles of a series; those that were played have gone. */
  private _left: FightResult[] = [];
  private _won: boolean[] = [];
  private _endedOpen = false;

  /** One of `MapActType`. */
  protected abstract get act(): number;

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(this.act, this);
    this._reqChlgRet = false;
  }

  /** Plays a fight, or a series one after the other, unless the player skips it, and shows how it ended. */
  fightOut(records: FightResult | readonly FightResult[], outcome: Outcome, skips = false): void {
    if (this.hasBegun(records)) return;
    if (SysRef.combatChlgManager.isTakenFor(this)) {
      // This one can wait.
      timer.once(PATIENCE, this, () => this.fightOut(records, outcome, skips));
      return;
    }
    // One that the player has left still plays.
    if (this.chlgInfo) {
      this._left = [];
      this._passBy();
      this.overtake();
    }
    this._outcome = outcome;
    this._won = [];
    this._left = skips ? [] : [records].flat();
    this._held.hold(allOf(outcome));
    if (!this._playNext()) this._tell();
  }

  /** The server tells it once more, as the line was lost meanwhile. */
  protected hasBegun(records: FightResult | readonly FightResult[]): boolean {
    return [records].flat().some((record) => SysRef.combatChlgManager.isToldAgain(record, this));
  }

  override finishChlg(noCombat = false): void {
    const { isReplay } = this;
    this._endedOpen = false;
    super.finishChlg(noCombat);
    if (isReplay) return;
    if (!this._endedOpen) this._passBy();
    else if (!this._playNext()) this._tell();
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    this._endedOpen = isOpenWhenFinish;
  }

  /** From the old rank to this one; nothing for who has none. */
  protected rankMove(to: number): Outcome['moves'] {
    return to > 0 ? [{ label: '名次', from: this.oldRank || null, to, isRank: true }] : [];
  }

  /** The panel that tells how it ended. */
  protected showOutcome(outcome: Outcome, then: () => void): void {
    ContestResult.getMe().show(outcome, then);
  }

  /** False when all were played. */
  private _playNext(): boolean {
    const record = this._left.shift();
    const { combatChlgManager, combatInfoManager } = SysRef;
    const isSeries = this._won.length > 0 || this._left.length > 0;
    const bit = this._won.reduce((bits, won, i) => bits | (Number(won) << i), 0);
    combatInfoManager.played = record && isSeries ? { round: this._won.length, bit } : null;
    if (!record) return false;
    this._won.push(record.win);
    this.open2Combat = !this.isOpen;
    combatChlgManager.handleChlgCombat(record, false, 0, this);
    return true;
  }

  private _tell(): void {
    const outcome = this._outcome;
    const presents = outcome?.presents ?? [];
    this._forget();
    if (!outcome) {
      this.checkCloseFieldRelative();
      return;
    }
    if (presents.length) this._held.hold(presents);
    this.showOutcome(outcome, () => {
      this.checkCloseFieldRelative();
      if (!presents.length) return;
      ItemGetPanel.showPanel(presents);
      this._held.show();
    });
  }

  /** The player is elsewhere, and hears only what it has brought. */
  private _passBy(): void {
    SysRef.combatChlgManager.tellBrought(this._outcome ? allOf(this._outcome) : []);
    this._forget();
  }

  private _forget(): void {
    this._outcome = null;
    this._held.show();
  }
}

const allOf = ({ gains, presents = [] }: Outcome): readonly GridEntry[] => [...gains, ...presents];
