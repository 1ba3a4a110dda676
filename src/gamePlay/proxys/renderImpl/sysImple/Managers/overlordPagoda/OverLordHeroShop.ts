/*
 * Runs the hero shop: the shelf, the wishes, and the range of stars that a refresh may bring. What
 * the server last sent is kept in _player and drawn from there, while wishes and range are edited
 * here and sent back. Buying only sends a request; the shelf changes when the next shop message
 * reaches _synced. Range and wishes go out before a refresh and when the panel closes. Other
 * panels ask this one for coins, wishes and whether a purchase would help.
 */
import type { CheckBox, Sprite } from '#engine';
import { timer } from '#engine';
import type { Card } from '#game';
import { CardCamp, CardTool, Flights, GamePlayTpl, SendMsgTools, StrTools, SysRef } from '#game';
import type { pbOverlordPagodaShop } from '#netData';
import { bazhezhita4UI } from '#views';
import type { OfferEntry } from './OverLordOfferBox';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import type { OverLordPagodaHeroTpl } from './OverLordPagodaHeroTpl';
import { MOST_WISHES, PagodaAsk, ShopOper, TEAM } from './pagodaRules';
import { RunDrawer } from './RunDrawer';

/** The star of the forms that stand for heroes in wishes. */
export const WISH_STAR = 5;
const WISH_SLOTS = 757; // 霸主之塔心愿英雄的格数
const LOCKED = 104; // 通关第&0&层后，才能选择&1&英雄
const REFRESH = 105; // 刷新
const FULL = 134; // 最多选择六位心愿英雄
/** Ms: range and wishes arrive first. */
const AFTER_SETTINGS = 100;
const NONE = -1;

/** Sells heroes for the run: some from the player's wishes, and of the stars that the floors have opened. */
export class OverLordHeroShop extends RunDrawer<bazhezhita4UI> {
  readonly door = 'btnHeroShop';
  /** Form and star of the hero bought last, until the bag shows what became of it; -1 is none. */
  buyCard = NONE;
  buyStar = NONE;
  /** Of the hero bought last, until the shelf shows it. */
  private _flight: (() => void) | null = null;
  /**
   * The last shop message; empty until the first one, so readers need a fallback for each field.
   */
  private _player: Partial<pbOverlordPagodaShop> = {};
  /** Signs, as they are being edited. */
  private _wishCard: readonly number[] = [];
  /**
   * Stars, not tiers, without duplicates. The array is kept for good and changed in place.
   */
  private readonly _refreshRange: number[] = [];
  private _cards: ReadonlyMap<number, Card> | null = null;
  /**
   * By sign, and only forms of WISH_STAR, so that a sign leads to a single card.
   */
  private _CardOfSign: ReadonlyMap<number, Card> = new Map();
  private _tpls: readonly OverLordPagodaHeroTpl[] = [];

  constructor() {
    super(bazhezhita4UI);
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, (_cmd, code) => {
      if (!code) return;
      // A refused request brings no hero. Without this, the next shop message would still play the
      // flight.
      this.buyCard = this.buyStar = NONE;
      this._flight = null;
    });
    this.follow({ [OverLordPagodaCmd.MSG_OVERLORDPAGODA_HERO]: this._synced });
  }

  // --- What cells and neighbours ask
  /** The player's hero coins. */
  haveResVal(): number {
    return this._player.resval ?? 0;
  }
  /** Somebody on the shelf can be paid, and would complete the team or lift one of it. */
  get hasHelp(): boolean {
    // A full team rules out only those who would join; a hero who lifts another needs no free
    // place. Coins equal to the price are enough.
    const { bag } = SysRef.overlordPagodaBag;
    return this._offers.some(
      ({ card, cnt, fate }) =>
        cnt > 0 &&
        card.Tpl.overlordVal <= this.haveResVal() &&
        (fate === 'rises' || (fate === 'joins' && bag.size < TEAM)),
    );
  }
  isInWishArr(sign: number): boolean {
    return this._wishCard.includes(sign);
  }
  get type(): number {
    return this.isOpen ? this._ui.tabTask.selectedIndex : NONE;
  }

  /** The wish choice has saved another list. */
  updataWishCard(signs: readonly number[]): void {
    // Kept even while the panel is shut. When it is open, three views depend on the wishes: the
    // slots, the order of the shelf and the pool. Sending is left to the caller.
    this._wishCard = [...signs];
    if (!this.isOpen) return;
    this.updataListCard();
    this.renderBuyCard();
    this.refreshHeroPool();
  }

  refreshHeroPool(): void {
    if (this.isOpen) this._ui.listWish.refresh();
  }

  /** Wishes for a hero, or no longer. */
  toggleWish({ Sign }: Card): void {
    const others = this._wishCard.filter((sign) => sign !== Sign);
    // The hero is taken out before counting, so a full list can still lose one, and only a new
    // wish is turned down.
    if (others.length === MOST_WISHES) {
      SendMsgTools.messageLocalText(FULL);
      return;
    }
    // A shorter list means that the hero was in it. From [a, b], toggling b leaves [a]; toggling c
    // changes nothing at first, so c is added: [a, b, c].
    this.updataWishCard(others.length < this._wishCard.length ? others : [...others, Sign]);
    this._sendWishes();
  }

  /** Their face flies into the pool from there. */
  buy({ card, pos }: OfferEntry, from: Sprite | null = null): void {
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, {
      ntype: ShopOper.BUY,
      parms: [pos, card.CardID],
    });
    // Noted before the answer is known; the handler in initManager takes it back on an error.
    this.buyCard = card.CardID;
    this.buyStar = card.Star;
    // Only prepared here. _synced plays it once the purchase shows, and without a starting sprite
    // there is none.
    this._flight = from && (() => new Flights().add(`${card.Tpl.icon}.png`, from).start(this._ui.btnHeroPool));
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    this._CardOfSign = new Map(this._wishable.map((card) => [card.Sign, card]));
    this._tpls = [...SysRef.overlordPagodaBag.tpls];
    for (const [tier, box] of this._checks.entries()) {
      box.gray = true;
      box.on('click', this, () => this._choose(tier, box));
    }
    _ui.tabTask.on('select', this, this._turn);
    _ui.tabType.on('select', this, this.renderWishCard);
    _ui.listCard.scrollBar.on('change', this, this._renderArrows);
    _ui.btnRefresh.on('click', this, this._refresh);
    _ui.btnHeroPool.on('click', this, () => SysRef.overlordHeroPool.openMe());
  }

  protected override afterOpen(): void {
    const { tabTask, tabType } = this._ui;
    const { floor } = SysRef.overlordPagoda;
    // Those of the season before are shut again.
    this._refreshRange.length = 0;
    // Opened stars are always in the range; the player can't take them out.
    for (const { heroStar } of this._tpls) if (floor >= this._floorOf(heroStar)) this._take(heroStar);
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA, { nType: PagodaAsk.SHOP });
    tabTask.selectedIndex = tabType.selectedIndex = 0;
    // The tab may already be at 0 and then need not raise select, so the boxes are switched by
    // hand.
    this._turn(0);
    this._render();
  }

  protected override afterClose(): void {
    super.afterClose();
    // Closing right after a click on refresh cancels the draw that still waits; the settings are
    // sent all the same.
    timer.clear(this, this._draw);
    this._sendSettings();
  }

  /** All that the run can have, by form. */
  private get _cardDic(): ReadonlyMap<number, Card> {
    this._cards ??= new Map(SysRef.overlordHeroPool.getCards().map((card) => [card.CardID, card]));
    return this._cards;
  }
  private get _wishable(): readonly Card[] {
    return [...this._cardDic.values()].filter(({ Star }) => Star === WISH_STAR);
  }
  private get _checks(): readonly CheckBox[] {
    const { check01, check02, check03, check04, check05, check06 } = this._ui;
    // The order matters: the position of a box is its tier, which indexes _tpls and, plus 1, the
    // rows of the bag.
    return [check01, check02, check03, check04, check05, check06];
  }

  private _turn(tab: number): void {
    this._ui.boxBuy.visible = tab === 0;
    this._ui.boxWish.visible = tab === 1;
  }

  private _synced(shop: pbOverlordPagodaShop): void {
    // Stored before the check for an open panel, because haveResVal and hasHelp are asked while it
    // is shut too.
    this._player = shop;
    this._wishCard = [...shop.wishhero];
    SysRef.overlordPagoda.renderCoins();
    const flight = this._flight;
    // Dropped even if the panel is shut, or an old flight would start with some later message.
    this._flight = null;
    if (!this.isOpen) return;
    flight?.();
    // The server's stars are added to the range; none are removed by this.
    for (const star of shop.refreshrange) this._take(star);
    this._render();
  }

  private _render(): void {
    this.renderBuyCard();
    this.renderWishCard();
    this.updataListCard();
    this.renderPanel();
    for (const [tier, box] of this._checks.entries()) {
      const row = SysRef.overlordPagodaBag.getTplByIndex(tier + 1);
      box.selected = !!row && this._refreshRange.includes(row.heroStar);
      box.gray = !box.selected;
    }
  }

  /** What the player has, and how often the shelf can still change. */
  renderPanel(): void {
    const { btnRefresh, labCoins } = this._ui;
    const { refreshnum = 0 } = this._player;
    labCoins.text = `${this.haveResVal()}`;
    btnRefresh.label = `${StrTools.getLocalText(REFRESH)}(${refreshnum})`;
    btnRefresh.disabled = refreshnum <= 0;
  }

  private get _offers(): OfferEntry[] {
    // Forms that the run doesn't know are left out. The array is new at each call, which lets
    // renderBuyCard sort it in place.
    return (this._player.heros ?? []).flatMap(({ baseid, pos, sellnum: cnt }) => {
      const card = this._cardDic.get(baseid);
      return card ? [{ card, pos, cnt, fate: SysRef.overlordPagodaBag.getFateOf(card) }] : [];
    });
  }

  /** Wishes first, then the highest stars. */
  renderBuyCard(): void {
    // As 1 or 0 it outweighs the rest: a wished hero of 3 stars stands before an unwished one of
    // 5. Equal stars are ordered by price, the dearest first.
    const wished = ({ Sign }: Card): number => Number(this.isInWishArr(Sign));
    this._ui.listShop.array = this._offers.sort(
      ({ card: a }, { card: b }) => wished(b) - wished(a) || b.Star - a.Star || b.Tpl.overlordVal - a.Tpl.overlordVal,
    );
  }

  /** The heroes to wish for. */
  renderWishCard(): void {
    const tab = this._ui.tabType.selectedIndex;
    const camp = CardCamp.allCampArr[tab];
    // Tab 0 shows all camps, whatever allCampArr holds there.
    this._ui.listWish.array = this._wishable.filter(({ Camp }) => tab < 1 || Camp === camp).map((card) => ({ card }));
  }

  updataListCard(): void {
    const { labTip, listCard } = this._ui;
    // A missing or zero setting falls back to MOST_WISHES. Slots beyond the wishes get a null card
    // and stay as empty places.
    const slots = GamePlayTpl.queryValueByID(WISH_SLOTS) || MOST_WISHES;
    listCard.array = Array.from({ length: slots }, (_, i) => ({
      card: this._CardOfSign.get(this._wishCard[i] ?? NONE) ?? null,
    }));
    labTip.visible = !listCard.array.length;
    this._renderArrows();
  }

  private _renderArrows(): void {
    const { imgL, imgR, listCard } = this._ui;
    imgL.visible = listCard.scrollBar.value > 0;
    imgR.visible = listCard.scrollBar.value < listCard.scrollBar.max;
  }

  // --- The range
  private _floorOf(star: number): number {
    return SysRef.overlordPagoda.getFloorTplByIndex(star).floor;
  }

  private _take(star: number): void {
    if (!this._refreshRange.includes(star)) this._refreshRange.push(star);
  }

  /** Stars that the floor has opened stay, others can't come. */
  private _choose(tier: number, box: CheckBox): void {
    const star = this._tpls[tier]?.heroStar ?? 0;
    const from = this._floorOf(star);
    // An opened star is ticked again whatever the click did to the box. With a star that opens at
    // floor 21, floor 20 unticks it and names the floor; floor 21 keeps it.
    if (SysRef.overlordPagoda.floor >= from) {
      this._take(star);
      box.selected = true;
    } else if (box.selected) {
      const at = this._refreshRange.indexOf(star);
      // Without the check, an index of -1 would cut off the last star instead.
      if (at >= 0) this._refreshRange.splice(at, 1);
      SendMsgTools.messageLocalText(LOCKED, [from, CardTool.starWords(star)]);
      box.selected = false;
    }
    box.gray = !box.selected;
  }

  private _sendSettings(): void {
    const parms = this._refreshRange;
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, { ntype: ShopOper.SET_REFRESH, parms });
    this._sendWishes();
  }

  private _sendWishes(): void {
    const parms = [...this._wishCard];
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, { ntype: ShopOper.SET_WISH, parms });
  }

  private _refresh(): void {
    this._sendSettings();
    // The draw depends on both settings, so it waits for 100 ms after they are sent.
    timer.once(AFTER_SETTINGS, this, this._draw);
  }

  private _draw(): void {
    this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, { ntype: ShopOper.REFRESH });
  }
}
