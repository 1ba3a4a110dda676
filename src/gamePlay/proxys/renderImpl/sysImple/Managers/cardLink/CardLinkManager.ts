/*
 * Runs the page on which a hero takes over the star of a partner, and answers the hero panel's
 * questions about it. The hero is whichever one CardPanel holds at the moment; the partner is the
 * linked one or, before a link, the one chosen in the list. Requests leave as '28.192' with an
 * operation code and are answered by '28.193'. Unlinking takes two rounds: ASK brings what would
 * be returned, and the player's consent sends UNLINK. Linking takes one, with the result page
 * prepared before the request leaves.
 */
import type { Card, GridEntry, Reply, ShownCard } from '#game';
import {
  CardLibraTpl,
  CardPanel,
  CardTool,
  CardTpl,
  ItemGetPanel,
  ManagerBase,
  MessageBox,
  RDBinder,
  ReturnsPanel,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import { lianjieUI } from '#views';
import type { Linked } from './CardLinkSuccess';
import { CardLinkSuccess } from './CardLinkSuccess';
import { compare, compareSkills, partnersOf } from './linkRules';

const Operation = { LINK: 0, UNLINK: 1, ASK: 2 } as const;
const STAR_LOW = 1500; // 英雄星级不足，暂时无法结缘
const TOO_HIGH = 1506; // 该英雄还没有达到结缘条件
const LINKED = 1498; // 该英雄已与其他英雄结缘，是否先解除？
const OPEN_STAR = 5;
/** The code of "28.193" for a hero that has its level from the crystal. */
const LENT = 7;
const HERO_DOT = 251;
/** Heroes of this camp live by their links. */
const CAMP = 6;

const entryOf = (card: ShownCard): GridEntry => ({ dwBaseId: 0, dwCount: 1, card });

/** Lends a hero the star of another one: strong from its first day, while the other rests. */
export class CardLinkManager extends ManagerBase<lianjieUI> {
  /**
   * In the same order as the rows of listCard, because a tap arrives as an index into it.
   */
  private _partners: readonly Card[] = [];
  /**
   * The OnlyID of the chosen partner, or 0 for none. It counts only while the hero has no link.
   */
  private _chosen = 0;
  /**
   * What the success page will show, kept from the request to the next answer.
   */
  private _pending: Linked | null = null;

  constructor() {
    super(lianjieUI);
  }

  protected override initManager(): void {
    this.follow({ '28.193': this._answered });
    this.followOpen({ formatrefresh: this._render, petRefresh: this._render, updateCardState: this._render });
  }

  // --- What the hero panel asks
  isShowFun(card: Card | null = CardPanel.getMe().card): boolean {
    // A hero with a link keeps the function even if its gallery entry doesn't allow links, or it
    // could not be unlinked.
    return !!card && (card.linkOnlyId !== 0 || CardLibraTpl.getCardLibInfoBySign(card.Sign)?.isLink === 1);
  }
  /**
   * The checks run in a fixed order and the first that fails gives the message. With showTip false
   * nothing is shown, which lets checkTip ask quietly.
   */
  isOpenFun(showTip = false, card: Card | null = CardPanel.getMe().card): boolean {
    const refuse = (text: number): false => {
      if (showTip) SendMsgTools.message(StrTools.toStr(text));
      return false;
    };
    if (!card) return false;
    if (card.Data.own && !card.linkOnlyId) {
      if (showTip) SendMsgTools.msgByOper('28.193', LENT);
      return false;
    }
    if (card.ownStar < OPEN_STAR) return refuse(STAR_LOW);
    // A hero at the highest star has nobody above it to borrow from. One that already has a lent
    // star passes, since it must be able to reach the page to unlink.
    return card.ownStar >= highest() && !card.Data.LianJieStarLev ? refuse(TOO_HIGH) : this.isShowFun(card);
  }
  /** Its own star stays as it is while it has another's. */
  isCanUpStar({ Data }: Card): boolean {
    return !Data.LianJieStarLev;
  }
  /**
   * The result holds for the card passed in, but the red dot is touched only if that card is the
   * one in the hero panel. Other heroes can thus be checked without disturbing it.
   */
  checkTip(card: Card): boolean {
    const isFree = card.Camp === CAMP && !card.linkOnlyId && this.isOpenFun(false, card);
    const isDue =
      isFree && partnersOf(card).some((partner) => !partner.linkOnlyId && !this.disOper(partner, false, card));
    if (card === CardPanel.getMe().card) RDBinder.invite(this, HERO_DOT, isDue);
    return isDue;
  }

  /** What keeps a partner from being chosen; the player can clear it out of the way. */
  disOper(partner: Card | null, showTip = false, card: Card | null = this._card): boolean {
    // True means that the partner is barred, so a missing partner or hero counts as barred too. A
    // partner linked to this very hero is not.
    if (!partner || !card) return true;
    if (partner.linkOnlyId === card.OnlyID) return false;
    if (partner.linkOnlyId) {
      // Agreeing doesn't unlink yet: it sends ASK for the partner's own link, and the player then
      // sees what that costs.
      if (showTip) MessageBox.showMsg(StrTools.toStr(LINKED), () => this._ask(partner));
      return true;
    }
    return partner.dutyFor('lendStar', showTip) !== 0;
  }

  // --- The page
  override beforeOpen(): boolean {
    return this.isOpenFun(true);
  }
  protected override initPanel(): void {
    const { btnLink, btnUnLink, listCard } = this._ui;
    UIStage.getMe().setFree(this);
    listCard.on('select', this, (index: number) => {
      // The list's own selection isn't used; the choice lives in _chosen. An index without a
      // partner, such as -1, changes nothing.
      listCard.selectedIndex = -1;
      const partner = this._partners[index];
      if (!partner || this.disOper(partner, true)) return;
      this._chosen = partner.OnlyID;
      this._render();
    });
    btnLink.on('click', this, this._link);
    btnUnLink.on('click', this, () => this._card && this._ask(this._card));
  }
  protected override afterOpen(): void {
    const { _card: card } = this;
    // Starts with the first partner that nothing bars, or with 0 if there is none.
    this._chosen = (card && partnersOf(card).find((partner) => !this.disOper(partner))?.OnlyID) ?? 0;
    this._render();
  }

  private get _card(): Card | null {
    return CardPanel.getMe().card;
  }
  private get _partner(): Card | null {
    // An existing link goes before a choice in the list, so a stale _chosen can't replace the real
    // partner.
    const id = this._card?.linkOnlyId || this._chosen;
    return id ? CardTool.getCard(id) : null;
  }
  /** The form that a partner lends. */
  private _formWith(card: Card, partner: Card): CardTpl | null {
    // Looks among the forms of the hero itself for the partner's own star. A hero of star 5 with a
    // partner of star 9 gets its own form of star 9, or null if it has none.
    return CardTpl.queryBySign(card.Sign).find(({ star }) => star === partner.ownStar) ?? null;
  }

  private _render(): void {
    const { _card: card, _partner: partner, _ui } = this;
    // Events call this while the page is closed as well.
    if (!this.isOpen || !card) return;
    const isLinked = card.linkOnlyId !== 0;
    this._partners = isLinked ? [] : partnersOf(card);
    _ui.icnHero.dataSource = entryOf(card);
    _ui.icnPartner.visible = partner !== null;
    if (partner) _ui.icnPartner.dataSource = entryOf(partner);
    _ui.labPartner.text = partner?.Name ?? '选一位同伴';
    _ui.labHero.text = card.Name;
    // Barred partners stay in the list and are just marked; tapping one runs disOper with showTip,
    // which can tell the reason.
    _ui.listCard.array = this._partners.map((each) => ({
      item: entryOf(each),
      isChosen: each === partner,
      isBusy: this.disOper(each),
    }));
    _ui.boxPartners.visible = !isLinked;
    // Without partners to choose from there is room for all lines.
    _ui.listPairs.bottom = Number((isLinked ? _ui.boxPartners : _ui.listPairs).ui.bottom);
    _ui.labNullTip.text = isLinked || this._partners.length ? '' : '还没有星级更高的同伴';
    // The one that lends has nothing from it.
    const isLender = isLinked && !card.Data.LianJieStarLev;
    const own = CardTpl.queryByID(card.linkCardId);
    // Null without a partner, for a lender, or if the hero has no form of that star. Then there is
    // nothing to compare and btnLink is disabled.
    const form = partner && !isLender ? this._formWith(card, partner) : null;
    _ui.listPairs.array = own && form ? compare(card, own, form) : [];
    _ui.labTips.text = isLender ? `${card.Name}把星级借给了${partner?.Name ?? ''}` : '';
    _ui.btnUnLink.visible = isLinked;
    _ui.btnLink.visible = !isLinked;
    _ui.btnLink.disabled = form === null;
  }

  private _link(): void {
    const { _card: card, _partner: partner } = this;
    const form = card && partner && this._formWith(card, partner);
    if (!form || this.disOper(partner, true)) return;
    // Built before sending, while the hero still has its old form; the answer itself carries no
    // names or values to compare.
    this._pending = {
      names: [card.Name, partner.Name],
      pairs: [...compare(card, card.Tpl, form), ...compareSkills(card.Tpl, form)],
      old: entryOf(CardTool.getNewCard(card.CardID)),
      now: entryOf(CardTool.getNewCard(form.id)),
      partner: entryOf(partner),
    };
    this._send(Operation.LINK, card.OnlyID, partner.OnlyID);
  }
  /** The server first tells what comes back. */
  private _ask({ Data }: Card): void {
    // Both ids come from the card's own data, so this works from either side of a link.
    this._send(Operation.ASK, Data.LianJieOnlyid ?? 0, Data.BeiLianJieOnlyid ?? 0);
  }
  private _send(operate: number, cardonlyid: number, lianjieonlyid: number): void {
    this.sendRpcNotice('28.192', { operate, cardonlyid, lianjieonlyid });
  }

  private _answered({ cardonlyid, error, get, hero, lianjieonlyid, operate, yishou }: Reply<'28.193'>): void {
    // Cleared on any answer, also a refusal, so that a later one can't open the success page with
    // old data.
    const pending = this._pending;
    this._pending = null;
    if (error) {
      SendMsgTools.msgByOper('28.193', error);
      return;
    }
    const items = get.map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) }));
    if (operate === Operation.ASK) {
      const leaving = [
        ...hero.map(({ itemid }) => `副将${CardTpl.queryByID(itemid)?.name ?? ''}`),
        ...(yishou ? [`灵宠${SysRef.pet.getPetByCard(cardonlyid)?.name ?? ''}`] : []),
      ];
      const words = [
        '两位英雄不再结缘，各自回到原来的星级。',
        ...(leaving.length ? [`${leaving.join('、')}会离开。`] : []),
        ...(items.length ? ['自身星级容不下的会退回：'] : []),
      ].join('');
      // The consent sends back the ids of this answer, not those of the hero now in the panel,
      // which may have changed or be the partner's former hero.
      ReturnsPanel.getMe().ask({ title: '解除结缘', act: '解除', words, items, isTold: true }, () =>
        this._send(Operation.UNLINK, cardonlyid, lianjieonlyid),
      );
      return;
    }
    // A partner that was freed from its link with another hero can be chosen now.
    if ([cardonlyid, lianjieonlyid].includes(this._card?.OnlyID ?? 0)) this.closeMe();
    else if (this.isOpen) this._render();
    // Reached by LINK and UNLINK alone: the items of an ASK are a preview and have already gone
    // into the question above.
    if (items.length) ItemGetPanel.showPanel(items);
    if (pending && operate === Operation.LINK) CardLinkSuccess.getMe().showPanel(pending);
  }
}

/**
 * Walks the whole table at each call and gives 0 if it is empty.
 */
const highest = (): number =>
  TplTable.getTbl(CardTpl)
    .getFlattenList()
    .reduce((most, { star }) => Math.max(most, star), 0);
