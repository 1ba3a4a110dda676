/*
 * Lets the player line up heroes from the tower's bag for the contest. `openOverLordFmt` settles
 * the candidates before the base class opens the window, and `send` passes the choice to the
 * server. The team itself changes only when '31.201' comes back to `updataTeam`; one that no save
 * asked for just refreshes it. Powers come from `championSkill`.
 */
import type { Card } from '#game';
import { afterTables, CardFormatType, Card as HeroCard, RunFormat } from '#game';
import type { pbCenterChampionSyncFormation } from '#netData';
import { candidatesOf } from './candidatesOf';
import { neighbours } from './neighbours';

/** Six heroes of the overlord tower who fight in its contest. */
export class TrugaFmtPanel extends RunFormat {
  private _chosen: readonly Card[] = [];
  /**
   * True from `send` until the answer or the closing, whichever is first. An answer after the
   * window was closed therefore doesn't bring up the skills.
   */
  private _isSaving = false;

  protected override initManager(): void {
    super.initManager();
    this.follow({ '31.201': afterTables(this.updataTeam) });
  }

  protected override get lineUp(): number {
    return CardFormatType.TRUGA;
  }
  protected override get candidates(): readonly Card[] {
    return this._chosen;
  }

  /** Each kind of hero once, and those who stand. */
  override openOverLordFmt(): void {
    // Copied out of the bag, so sorting leaves the bag alone; most stars first, and equal ones
    // stay in the bag's order.
    const heroes = [...(neighbours.overlordPagodaBag?.bag.values() ?? [])].sort((a, b) => b.Star - a.Star);
    const chosen = candidatesOf(heroes, (card) => this.isInOverlordTeam(card.OnlyID));
    this._chosen = chosen.map(({ Data, Tpl }) => new HeroCard({ ...Data, man: this }, Tpl));
    super.openOverLordFmt();
  }

  updataTeam({ infos, zhenfatype }: pbCenterChampionSyncFormation): void {
    const bag = neighbours.overlordPagodaBag;
    // Empty places stay in the array as null, so each hero keeps the index the server gave.
    this._team = infos.map(({ card }) => (card?.baseid ? (bag?.newCard(card) ?? null) : null));
    this._array = zhenfatype;
    this.told();
    if (this.isOpen) this.renderPanel();
    if (!this._isSaving) return;
    this._isSaving = false;
    // Who stands may learn something else for it.
    this.closeMe();
    neighbours.championSkill?.showMe();
  }

  /** The power of the line-up that is saved. */
  getOverLordFmtCp(): number {
    return neighbours.championSkill?.power ?? 0;
  }

  /** With its skills, as in battle. */
  override getZhenfaCp(card: Card, type = this.lineUp): number {
    const pos = this.getSaveCardPos(card.OnlyID, type);
    // Falls back to the base class only when there is no power at all; a power of 0 counts.
    return neighbours.championSkill?.powerAt(card, pos, this.bonusesOf(card, type)) ?? super.getZhenfaCp(card, type);
  }

  protected override send(heroes: readonly Card[]): void {
    this._isSaving = true;
    const infos = heroes.map(({ CardID: baseid, OnlyID: onlyid }) => ({ card: { onlyid, baseid } }));
    this.sendRpcNotice('31.201', { infos, zhenfatype: this.zhenFa });
  }

  protected override afterClose(): void {
    super.afterClose();
    this._isSaving = false;
  }
}
