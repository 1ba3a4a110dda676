import type { PointerInput } from '#engine';
import type { Card } from '#game';
import { CardCamp, CardFormatManager, reach, SendMsgTools, SysRef } from '#game';
import type { pbOverlordPagodaFmt } from '#netData';
import { neighbours } from './neighbours';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { TEAM } from './pagodaRules';

const [FULL, TOO_FEW, SAME] = [113, 114, 137];
/** No line-up of the player's own heroes. */
const LINE_UP = 46;

/** No relic comes along; 0 is the strongest. */
const NO_RELIC = -1;

/** The line-up of the run: six of its heroes, no fewer. */
export class OverLordPagodaFmt extends CardFormatManager {
  private _team: readonly (Card | null)[] = [];
  private _array = 0;
  private _relic = 0;

  protected override initManager(): void {
    super.initManager();
    this.follow({ [OverLordPagodaCmd.MSG_OVERLORDPAGODA_FMT]: this.updataTeam });
  }

  // --- As the server has it
  updataTeam({ godweapon, infos, zhenfatype }: pbOverlordPagodaFmt): void {
    this._team = infos.flatMap(({ card }) => (card?.baseid ? SysRef.overlordPagodaBag.newCard(card) : []));
    this._array = zhenfatype;
    this._relic = godweapon;
    if (this.isOpen) {
      this.forgetEdits();
      this.renderPanel();
    }
    SysRef.overlordSkill.initSkill();
    if (SysRef.overlordSkill.isOpen) SysRef.overlordSkill.openMe();
    SysRef.overlordPagodaBag.renderPanel();
    SysRef.overlordPagoda.renderTeam();
  }

  /** The heroes that stand, in the order of their places. */
  getTeams(): readonly (Card | null)[] {
    return this._team;
  }
  /** Their ids; 0 is an empty place. */
  override get Teams(): readonly number[] {
    return this._team.map((card) => card?.OnlyID ?? 0);
  }
  isInOverlordTeam(onlyId: number): boolean {
    return this._team.some((card) => card?.OnlyID === onlyId);
  }
  /** The same hero as it is now. */
  set idOfTeams(card: Card) {
    this._team = this._team.map((each) => (each?.OnlyID === card.OnlyID ? card : each));
    SysRef.overlordSkill.initSkill();
    SysRef.overlordPagoda.renderTeam();
  }
  // --- The editor
  openOverLordFmt(): void {
    this._options = { candiArr: [...SysRef.overlordPagodaBag.bag.values()] };
    this.openID(LINE_UP, null, this._options);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    for (const box of [_ui.boxBeauty, _ui.boxDes, _ui.boxGuardian, _ui.boxGuardianAdd, _ui.tabPanel, _ui.tabTeams])
      box.visible = false;
    _ui.boxRelic.visible = !!neighbours.relicManager?.strongest;
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    if (event.target.name === 'btnSubRelic') reach(neighbours.relicManager)?.openFusion(this._carried);
  }

  // --- Its relic
  private get _carried(): number {
    const chosen = this.Relic1[LINE_UP] || (neighbours.relicManager?.strongest ?? 0);
    return Math.max(0, chosen);
  }

  override openRelicPanel(): void {
    reach(neighbours.relicOperPanel)?.open({ man: this, fmtType: LINE_UP, index: this._carried });
  }

  override takeRelic(type: number, relic: number): void {
    super.takeRelic(type, relic || NO_RELIC);
  }

  protected override forgetEdits(): void {
    super.forgetEdits();
    this._saveZhenfa[LINE_UP] = this._array;
    super.takeRelic(LINE_UP, this._relic);
    this._saveMulti[LINE_UP] = Object.fromEntries(
      this._team.flatMap((card, postype) =>
        card ? [[postype, { cardonlyid: card.OnlyID, belongtype: LINE_UP, postype, fromonlyid: 0 }]] : [],
      ),
    );
  }

  /** Arts and guardians stay outside. */
  override refreshRelic(): void {
    this._ui.zhujue.visible = this._ui.listDaofa.visible = false;
  }
  override refreshGuardian(): void {}

  override getCard(onlyId: number): Card | null {
    return SysRef.overlordPagodaBag.bag.get(onlyId) ?? null;
  }

  protected override get listed(): readonly Card[] {
    const camp = CardCamp.campSortArr[this._ui.tabBelong.selectedIndex - 1];
    return [...SysRef.overlordPagodaBag.bag.values()]
      .filter(({ Camp }) => camp === undefined || Camp === camp)
      .sort((a, b) => b.Star - a.Star || b.CardID - a.CardID);
  }

  override addCard(card: Card): boolean {
    if (this.nowHeroNum < TEAM) return super.addCard(card);
    SendMsgTools.messageLocalText(FULL);
    return false;
  }

  override reqSave(): void {
    const places = Array.from({ length: TEAM }, (_, pos) => this.heroAt(pos));
    const isSame =
      this._team.length > 0 &&
      this.zhenFa === this._array &&
      this.Relic1[LINE_UP] === this._relic &&
      places.every((card, pos) => card?.OnlyID === this._team[pos]?.OnlyID);
    const heroes = places.flatMap((card) => card ?? []);
    if (isSame) SendMsgTools.messageLocalText(SAME);
    else if (heroes.length < TEAM) SendMsgTools.messageLocalText(TOO_FEW);
    else
      this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_FMT, {
        infos: heroes.map((card) => ({ card: { onlyid: card.OnlyID, baseid: card.CardID } })),
        zhenfatype: this.zhenFa,
        godweapon: this.Relic1[LINE_UP],
      });
  }
}
