/*
 * Adapts the skill page of the tower to the champion contest by overriding where heroes, bonuses
 * and presets come from and how skills are saved. Saving happens on leaving, and the caller's
 * callback runs once the page has closed.
 */
import type { AttrPair, Card } from '#game';
import { afterTables, SysRef } from '#game';
import { neighbours } from './neighbours';
import type { SkillCaller } from './OverLordSkill';
import { OverLordSkill } from './OverLordSkill';

/** The same for the line-up of the champion contest. */
export class ChampionSkill extends OverLordSkill {
  private _cb: (() => void) | null = null;

  protected override initManager(): void {
    // The same command carries the saved skills out and brings the update back.
    this.follow({ '31.202': afterTables(this.updataSkill) });
  }

  /** The callback runs when it closes. */
  showMe(cb: (() => void) | null = null): void {
    this._cb = cb;
    this.openMe();
  }

  protected override get isInTower(): boolean {
    return false;
  }
  protected override get caller(): SkillCaller {
    return 'champion';
  }
  /**
   * Without the line-up panel there are no heroes, rather than an error.
   */
  protected override get heroes(): readonly (Card | null)[] {
    return neighbours.trugaFmtPanel?.getTeams() ?? [];
  }
  protected override bonusesAt(pos: number): readonly AttrPair[] {
    return neighbours.trugaFmtPanel?.bonusesAt(pos) ?? [];
  }

  override saveSkill(): void {
    this.sendRpcNotice('31.202', { skills: this.skills });
  }

  protected override openPresets(): void {
    SysRef.championDefault.openByType(0);
  }

  protected override leave(): void {
    // Must come before the base leaves, so that the skills are sent while the page still stands.
    this.saveSkill();
    super.leave();
  }

  protected override afterClose(): void {
    super.afterClose();
    const cb = this._cb;
    // Cleared before the call: a callback that opens the page again with a new one would otherwise
    // lose it.
    this._cb = null;
    cb?.();
  }
}
