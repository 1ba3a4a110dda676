/*
 * Edits the tower's line-up on top of the common run editor and adds a relic to it. The server's
 * version is kept in _team, _array and _relic, while the player's choice of relic stays in Relic1
 * until it is sent. When a new version arrives, the skills are set up first and the views that
 * depend on them are drawn after.
 */
import type { PointerInput } from '#engine';
import type { Card } from '#game';
import { afterTables, RunFormat, reach, SysRef } from '#game';
import type { pbOverlordPagodaFmt } from '#netData';
import { neighbours } from './neighbours';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';

const LINE_UP = 46;

/** No relic comes along; 0 is the strongest. */
const NO_RELIC = -1;

/** The line-up of the tower, with a relic. */
export class OverLordPagodaFmt extends RunFormat {
  private _relic = 0;

  protected override initManager(): void {
    super.initManager();
    this.follow({ [OverLordPagodaCmd.MSG_OVERLORDPAGODA_FMT]: afterTables(this.updataTeam) });
  }

  protected override get lineUp(): number {
    return LINE_UP;
  }
  protected override get candidates(): readonly Card[] {
    return [...SysRef.overlordPagodaBag.bag.values()];
  }

  // --- As the server has it
  updataTeam({ godweapon, infos, zhenfatype }: pbOverlordPagodaFmt): void {
    // An entry without a baseid is dropped. A hero that the tables lack stays as null, which Teams
    // reports as 0.
    this._team = infos.flatMap(({ card }) => (card?.baseid ? SysRef.overlordPagodaBag.newCard(card) : []));
    this._array = zhenfatype;
    this._relic = godweapon;
    if (this.isOpen) {
      this.told();
      this.renderPanel();
    }
    // The skills have to follow the new line-up before the camp is drawn, since renderTeam shows
    // the power they give.
    SysRef.overlordSkill.initSkill();
    if (SysRef.overlordSkill.isOpen) SysRef.overlordSkill.openMe();
    SysRef.overlordPagodaBag.renderPanel();
    SysRef.overlordPagoda.renderTeam();
  }

  /** Their ids; 0 is an empty place. */
  override get Teams(): readonly number[] {
    return this._team.map((card) => card?.OnlyID ?? 0);
  }
  /** The same hero as it is now. */
  set idOfTeams(card: Card) {
    // Only the card with the same run id is exchanged, so places and gaps stay as they are.
    this._team = this._team.map((each) => (each?.OnlyID === card.OnlyID ? card : each));
    SysRef.overlordSkill.initSkill();
    SysRef.overlordPagoda.renderTeam();
  }

  // --- The editor
  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.boxRelic.visible = !!neighbours.relicManager?.strongest;
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    if (event.target === this._ui.btnSubRelic) reach(neighbours.relicManager)?.openFusion(this._carried);
  }

  protected override get isSame(): boolean {
    // A changed relic alone makes the line-up count as edited.
    return super.isSame && this.Relic1[LINE_UP] === this._relic;
  }

  protected override send(heroes: readonly Card[]): void {
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_FMT, {
      infos: heroes.map((card) => ({ card: { onlyid: card.OnlyID, baseid: card.CardID } })),
      zhenfatype: this.zhenFa,
      godweapon: this.Relic1[LINE_UP],
    });
  }

  /** With its skills, as in battle. */
  override getZhenfaCp(card: Card, type = LINE_UP): number {
    return SysRef.overlordSkill.powerAt(card, this.getSaveCardPos(card.OnlyID, type), this.bonusesOf(card, type));
  }

  // --- Its relic
  private get _carried(): number {
    // 0 stands for the strongest relic, while NO_RELIC is truthy and isn't replaced. If the
    // strongest is 7, a choice of 0 gives 7, 3 stays 3, and -1 becomes 0 in the next line.
    const chosen = this.Relic1[LINE_UP] || (neighbours.relicManager?.strongest ?? 0);
    return Math.max(0, chosen);
  }

  override openRelicPanel(): void {
    reach(neighbours.relicOperPanel)?.open({ man: this, fmtType: LINE_UP, index: this._carried });
  }

  override takeRelic(type: number, relic: number): void {
    // Taking the relic off arrives as 0, which would be read as the strongest here, so it is
    // stored as -1.
    super.takeRelic(type, relic || NO_RELIC);
  }

  protected override get stored(): string {
    return `${super.stored} ${this._relic}`;
  }

  protected override forgetEdits(): void {
    super.forgetEdits();
    // Goes past the override above on purpose: a stored 0 has to stay 0 and not become NO_RELIC.
    super.takeRelic(LINE_UP, this._relic);
  }
}
