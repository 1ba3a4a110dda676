/*
 * Puts together the heroes for one order and sends them. Opening it proposes a fitting team
 * through _choose; taps on heroes go through _tap and mark the team as the player's own. Both end
 * in _renderMembers, which fills the places, lights the jobs and frees the send button. The team
 * is kept as owned ids, so that it can be checked again whenever heroes or orders change.
 */
import type { Card } from '#game';
import { CardTool, CoinType, ManagerBase, MyLogicData, SendMsgTools, SysRef, UIStage, WealthType } from '#game';
import { Takeawayfood1UI } from '#views';
import type { Sender } from './OrderSenderBox';
import type { OrderTpl } from './OrderTpl';
import { pickFor } from './orderRules';

/** Chooses who runs an errand. */
export class OrderSendPanel extends ManagerBase<Takeawayfood1UI> {
  private _order: OrderTpl | null = null;
  /** By owned id. */
  private _members: readonly number[] = [];
  /** The player has chosen among them. */
  private _isByHand = false;

  constructor() {
    super(Takeawayfood1UI);
  }

  open(order: OrderTpl): void {
    // The order must be set before openMe, since beforeOpen refuses to open without one.
    this._order = order;
    this._members = [];
    this.openMe();
  }

  override beforeOpen(): boolean {
    return this._order !== null;
  }

  override get holdsEdits(): boolean {
    // True only for a team changed by hand: a proposed one can be made again at no loss.
    return this.isOpen && this._isByHand;
  }

  /** False when there is no place left, or the hero lacks stars. */
  addMember({ card }: Sender): boolean {
    const { maxNum = 0, reqQua = 0 } = this._order ?? {};
    // Stars are checked before places, so a hero who is too weak hears that even when the team is
    // full.
    const refusal =
      card.Star < reqQua ? `需要${reqQua}星以上的英雄` : this._members.length >= maxNum ? `最多派${maxNum}位英雄` : '';
    if (refusal) SendMsgTools.message(refusal);
    else this._tap([...this._members, card.OnlyID]);
    return !refusal;
  }

  delMember({ card }: Sender): boolean {
    this._tap(this._members.filter((member) => member !== card.OnlyID));
    return true;
  }

  protected override initManager(): void {
    // Others come home, or all heroes come anew after a lost line.
    this.followOpen({ '9.14': this._keepWhoIsThere, cardrefresh: this._keepWhoIsThere });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.tabBelong.on('select', this, this._renderHeroes);
    _ui.btnAutoSend.on('click', this, this._pick);
    _ui.btnSend.on('click', this, this._send);
  }

  protected override afterOpen(): void {
    const { _order: order, _ui } = this;
    if (!order) return;
    _ui.labOrder.text = order.name;
    _ui.labEnergy.text = `${order.energy}`;
    _ui.labStar.text = `${order.reqQua}星以上，最多${order.maxNum}位`;
    _ui.listRwd.array = SysRef.orderManager.rewardsOf(order);
    for (const icon of _ui.boxJobs.children) icon.visible = order.jobs.includes(Number(icon.name));
    _ui.boxReqJobs.visible = order.jobs.length > 0;
    // Most send whoever fits: they need only confirm.
    this._choose(this._fitting ?? []);
    this._renderHeroes();
  }

  private _tap(members: readonly number[]): void {
    this._members = members;
    this._isByHand = true;
    this._renderMembers();
  }

  private _choose(members: readonly Card[]): void {
    this._members = members.map(({ OnlyID }) => OnlyID);
    this._isByHand = false;
    this._renderMembers();
  }

  private _keepWhoIsThere(): void {
    const { senders } = SysRef.orderManager;
    // Drops those who are no longer owned or have set out meanwhile, and leaves the others as
    // chosen, without proposing a new team.
    this._members = this._members.filter((id) => CardTool.getCard(id) && !senders.has(id));
    this._renderMembers();
    this._renderHeroes();
  }

  private get _cards(): readonly Card[] {
    // An id without a card is skipped, so this can be shorter than _members.
    return this._members.flatMap((id) => CardTool.getCard(id) ?? []);
  }

  private _renderMembers(): void {
    const { _cards: members, _ui } = this;
    // Fills up to the number of places: with maxNum 3 and one hero chosen, two entries are marked
    // as empty.
    _ui.listMember.array = Array.from({ length: this._order?.maxNum ?? 0 }, (_, i) => members[i] ?? { isNone: true });
    for (const icon of _ui.boxJobs.children)
      icon.alpha = members.some(({ job }) => job === Number(icon.name)) ? 1 : 0.35;
    _ui.btnSend.disabled = !this._isReady;
  }

  /** The strongest come first, those on their way last. */
  private _renderHeroes(): void {
    const { senders } = SysRef.orderManager;
    // The first tab becomes -1 and stands for all camps; the second becomes camp 0.
    const camp = this._ui.tabBelong.selectedIndex - 1;
    this._ui.listCard.array = CardTool.getCards()
      .filter(({ Camp }) => camp < 0 || Camp === camp)
      .map((card) => ({ card, going: senders.has(card.OnlyID), select: this._members.includes(card.OnlyID) }))
      .sort((a, b) => Number(a.going) - Number(b.going) || b.card.Cp - a.card.Cp);
  }

  private get _isReady(): boolean {
    const jobs = this._order?.jobs ?? [];
    // An order without jobs passes the second test by itself, so at least one member is asked for
    // separately.
    return this._members.length > 0 && jobs.every((job) => this._cards.some((card) => card.job === job));
  }

  /** Those at home who can run it; null when nobody can. */
  private get _fitting(): readonly Card[] | null {
    const { senders } = SysRef.orderManager;
    const free = CardTool.getCards().filter(({ OnlyID }) => !senders.has(OnlyID));
    return this._order && pickFor(this._order, free);
  }

  private _pick(): void {
    const members = this._fitting;
    if (!members) {
      // Tries again with those on their way included, only to tell whether waiting would help or
      // no owned hero fits.
      const areAway = this._order && pickFor(this._order, CardTool.getCards());
      SendMsgTools.message(areAway ? '合适的英雄还在路上，等他们回来吧' : '还没有合适的英雄');
      return;
    }
    this._choose(members);
    this._renderHeroes();
  }

  private _send(): void {
    const { _order: order } = this;
    if (!order) return;
    // Too little energy leads to where more can be had, and the panel stays open with the team as
    // it is.
    if (MyLogicData.data.wealth.OrderEnergy < order.energy) {
      CoinType.getCoinWay(WealthType.ORDER_ENERGY);
      return;
    }
    this.sendRpcNotice('9.16', { nID: order.id, cardonlyids: this._members });
    this.closeMe();
  }
}
