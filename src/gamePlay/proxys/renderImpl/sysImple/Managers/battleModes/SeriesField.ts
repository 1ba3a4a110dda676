import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { pbFightResultCus } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { SysRef } from '../../SysRef';
import { ModeField } from './ModeField';

/** Where several teams fight one after the other. How it ended is told once, with the last battle. */
export abstract class SeriesField extends ModeField {
  /** Battles that follow the one under way. */
  private _next: readonly FightResult[] = [];

  protected override initManager(): void {
    super.initManager();
    this.follow({ '7.29': ({ fights, thecode }) => thecode === 0 && this.playMultiTeamFight(fights) });
  }

  playMultiTeamFight(fights: readonly FightResult[]): void {
    const { combatChlgManager } = SysRef;
    const [first, ...next] = fights;
    // Other modes have battles of several teams, too.
    if (TplTable.getTbl(InsTpl).getTplInfo(first?.insid ?? 0)?.mapActType !== this.playsType) return;
    if (fights.some((fight) => combatChlgManager.isToldAgain(fight, this))) return;
    if (this.chlgInfo) this.overtake();
    this._next = next;
    combatChlgManager.handleChlgCombat(first);
    combatChlgManager.left.begin((next.at(-1) ?? first).insid);
  }

  /** A stored one plays on by itself. */
  override setCombatInfo(...battle: Parameters<ModeField['setCombatInfo']>): void {
    super.setCombatInfo(...battle);
    const [{ next }] = battle;
    if (this.isWatched && next.length) this._next = next.map((fight) => new pbFightResultCus().customizeBody(fight));
  }

  override awaits(insid: number): boolean {
    return super.awaits(insid) || this._next.some((fight) => fight.insid === insid);
  }

  override overtake(): void {
    this._next = [];
    super.overtake();
  }

  override finishChlg(noCombat = false): void {
    const [next, ...rest] = this._next;
    this._next = rest;
    if (next && this.playNext(next)) return;
    this._next = [];
    super.finishChlg(noCombat);
  }

  /** False when nobody watches any more: then the series is over. */
  protected abstract playNext(fight: FightResult): boolean;
}
