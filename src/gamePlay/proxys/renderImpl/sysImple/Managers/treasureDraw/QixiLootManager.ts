/*
 * Runs a card draw with two pools, where drawing and claiming are separate requests. A draw's
 * answer starts a run that turns the cards one after another, and the button claims once rewards
 * are waiting. The server's pools are the lasting truth, while the rewards and cards on view are a
 * copy for the current pool. During a run that copy must not be replaced, so syncs only update the
 * pools and the copy is read again at the end. Closing the panel pauses a run, and opening it
 * takes it up again.
 */
import type { PointerInput } from '#engine';
import { Tween, timer } from '#engine';
import type { ActFrameManager, Chance, Reply } from '#game';
import {
  ActivityImpl,
  ActivityType,
  IntroPanel,
  ItemTips,
  ItemTool,
  ItemTpl,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import type { pbQXZQPool, pbQXZQSyncInfo, stBaseItemInfo } from '#netData';
import { huodongzi16UI } from '#views';
import { cardChances } from './cardChances';
import { QixiLootGift } from './QixiLootGift';
import { QixiLootReward } from './QixiLootReward';
import { QixiLootTpl } from './QixiLootTpl';

const REQUEST = '28.125';
const SUB_TYPE = 101;
/**
 * The same request draws or claims, depending on this number; the answer returns it as nParam1.
 */
const Oper = { DRAW: 0, CLAIM: 1 } as const;
const DONE = 0;
const CLAIMED = 6;
const FLIP = 1210; // 翻牌
const FLIPPING = 1204; // 正在翻牌，请稍候
const RULES = 1150; // 1. 使用道具翻开卡牌，获得卡牌上的奖励。 2. 翻开的奖励需要手动领取。 3.…
const POOLS = [0, 1];
/** Cards on the table; as many items light the red dot. */
const CARDS = 8;
const TURN = 200;
const NONE = -1;

/** Cards lie face down: an item turns one, and what they show waits until the player takes it. */
export class QixiLootManager extends ActivityImpl<huodongzi16UI> {
  private readonly _pools = new Map<number, pbQXZQPool>();
  /** What a card costs, by pool; known once the panel is there. */
  private readonly _costs = new Map<number, number>();
  private _type = NONE;
  private _rewards: readonly stBaseItemInfo[] = [];
  /** What the cards show; those that lie face down aren't in it. */
  private readonly _cards = new Map<number, stBaseItemInfo>();
  /**
   * Index of the reward to be turned next. It survives closing the panel, so the run can go on
   * from there.
   */
  private _next = 0;
  private _isFlipping = false;
  /** The player came back in the middle of a run: the first tab comes after it. */
  private _startsAnew = false;

  /**
   * By default it is a sub activity of the festival; other arguments let the same panel serve
   * another activity.
   */
  constructor(main: number = ActivityType.FEST, sub = SUB_TYPE, master: ActFrameManager = SysRef.festActManager) {
    super(main, sub, master, huodongzi16UI);
  }

  protected override initManager(): void {
    super.initManager();
    SendMsgTools.addOperMsgHandler(REQUEST, (_, code, result) => this._answered(code, result));
    this.follow({
      '28.126': this._synced,
      itemCmdUpdateBagItem: this._bagChanged,
      // The server's list knows nothing of the items that are held.
      '28.20': ({ mainid }) => {
        if (mainid === this.MAIN_TYPE) timer.callLater(this, this.checkTip);
      },
    });
  }

  // --- What others ask
  get QixiType(): number {
    return this._type;
  }
  /**
   * Cards ask here for their face; null keeps them face down.
   */
  getReward(card: number): stBaseItemInfo | null {
    return this._cards.get(card) ?? null;
  }

  // --- What the server tells
  private _synced({ syncInfos }: pbQXZQSyncInfo): void {
    for (const pool of syncInfos) this._pools.set(pool.qxzqtype, pool);
    // Cards that are still being turned keep their secret.
    if (this._type !== NONE && !this._isFlipping) {
      this._readPool();
      this.renderPanel();
    }
    // The festival is over, and what they show has come by mail.
    if (this._isFlipping && !this._waits(this._type)) this._rewards = [];
    timer.callLater(this, this.checkTip);
  }

  private _bagChanged(): void {
    // During a run the panel isn't drawn again, as the items spent would change its count while
    // cards turn.
    if (this.isOpen && !this._isFlipping) this.renderPanel();
    timer.callLater(this, this.checkTip);
  }

  private _answered(code: number, { items, nParam1, nParam2 }: Reply<'2.6'>): void {
    // The player may have gone to the other pool meanwhile: then the cards are told like all others.
    const isHere = Number(nParam2) === this._type;
    // Only a draw for the pool on view starts a run. Other successes, and a gift already claimed,
    // just draw the panel again.
    if (code === DONE && Number(nParam1) === Oper.DRAW && isHere) this._flip(items);
    else if (code === DONE || code === CLAIMED) this.renderPanel();
  }

  private _readPool(): void {
    this._rewards = this._pools.get(this._type)?.rewardinfos ?? [];
    this._cards.clear();
    // At most eight rewards get a card, even if the pool holds more.
    for (const [card, reward] of this._rewards.slice(0, CARDS).entries()) this._cards.set(card, reward);
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { btnOdds, labReward, imgIcon, tabType } = this._ui;
    btnOdds.odds = () => ({ chances: this._chances });
    for (const type of POOLS) this._costs.set(type, costOf(type));
    tabType.on('select', this, this._select);
    labReward.on('click', this, () => QixiLootReward.getMe().showPanel(this._pools.get(this._type)?.loginfos ?? []));
    imgIcon.on('click', this, () => ItemTips.getMe().openId(this._cost));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The panel was closed during a run, or the answer came while it was closed. The run goes on
    // from _next, and the first tab follows when it ends.
    if (this._isFlipping) {
      this._startsAnew = true;
      this.renderPanel();
      this.onTween1();
    } else this._selectFirst();
  }

  protected override afterClose(): void {
    super.afterClose();
    for (const cell of this._ui.listItemCard.cells) {
      // A stopped turn would leave the cell mirrored or squeezed, so its scale is set back to 1.
      Tween.clearAll(cell);
      cell.scaleX = 1;
    }
  }

  private _selectFirst(): void {
    // The first pool is number 0 and also the first tab, so one value serves as both.
    const [first] = POOLS;
    this._type = first;
    this._ui.tabType.selectedIndex = first;
    this._readPool();
    this.renderPanel();
  }

  private _select(tab: number): void {
    const row = this._subTpls[tab];
    if (!row) return;
    // The tab's own row names the pool, so the order of the tabs need not match the pool numbers.
    this._type = row.param3;
    this._readPool();
    this.renderPanel();
  }

  protected override renderPanel(): void {
    if (!this.isOpen) return;
    const { _type: type, _ui } = this;
    if (type === NONE || _ui.tabType.selectedIndex < 0) return;
    const held = QueryTools.getItemCountByID(this._cost);
    const waits = this._rewards.length > 0;
    // Waiting rewards decide the number of cards, otherwise the items held do. With 12 items and
    // nothing waiting it's 8 cards and the label says 12/8; with 3 rewards waiting it's 3 cards;
    // with neither there are none and the button is off.
    const cards = Math.min(CARDS, waits ? this._rewards.length : held);
    _ui.listItemZS.array = ItemTool.splitAsItems(this._subTpls[_ui.tabType.selectedIndex]?.desc);
    _ui.imgIcon.skin = `icon/${ItemTpl.queryByID(this._cost)?.icon}.png`;
    // All cards on the table are turned at once, and each takes one.
    _ui.labCnt.text = waits || !cards ? `${held}` : `${held}/${cards}`;
    _ui.listItemCard.array = Array.from({ length: cards }, (_, index) => ({ index, man: this, type }));
    _ui.boxNone.visible = cards === 0;
    _ui.btnSure.label = StrTools.getLocalText(waits ? Texts.CLAIM : FLIP);
    _ui.btnSure.disabled = cards === 0;
  }

  private get _chances(): readonly Chance[] {
    const { firstPrize, normalPrize, secondPrize, thirdPrize } = QixiLootTpl.ofType(this._type) ?? {};
    // A pool without a row gives four empty texts instead of undefined ones.
    return cardChances([firstPrize, secondPrize, thirdPrize, normalPrize].map((text = '') => text));
  }
  private get _cost(): number {
    return this._costs.get(this._type) ?? 0;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnGift) QixiLootGift.getMe().showPanel(QixiLootTpl.ofType(this._type));
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnSure) this._confirm();
  }

  private _confirm(): void {
    if (this._isFlipping) SendMsgTools.messageLocalText(FLIPPING);
    else {
      // Waiting rewards must be claimed before the next draw, so one button does both.
      const opttype = this._rewards.length ? Oper.CLAIM : Oper.DRAW;
      this.sendRpcNotice(REQUEST, { opttype, qxzqtype: this._type });
    }
  }

  // --- Turning cards
  private _flip(items: readonly stBaseItemInfo[]): void {
    // The rewards come from the answer itself, and the cards are emptied so that all start face
    // down.
    this._rewards = items;
    this._cards.clear();
    this._next = 0;
    this._isFlipping = true;
    // While the panel is closed the run only stands ready; afterOpen starts it.
    if (!this.isOpen) return;
    this.renderPanel();
    // Changing the pool in the middle of a run would replace the rewards being turned.
    this._ui.tabType.mouseEnabled = false;
    this.onTween1();
  }

  /** Turns the next card, and goes on until all are seen. */
  private onTween1(): void {
    const { listItemCard } = this._ui;
    const reward = this._rewards[this._next];
    // More than eight rewards go round again: the ninth, at index 8, lands on card 0.
    const card = this._next % CARDS;
    const cell = listItemCard.getCell(card);
    // The run ends after the last reward, when a sync has emptied the rewards, or when there is no
    // cell to turn.
    if (!reward || !cell) {
      this._allSeen();
      return;
    }
    listItemCard.selectedIndex = card;
    const complete = (): void => {
      // The reward is entered only when the turn is complete, so the card shows its back until
      // then. The refresh makes it ask again, and only then does the next one start.
      this._cards.set(card, reward);
      listItemCard.refresh();
      this._next++;
      this.onTween1();
    };
    Tween.from(cell, { scaleX: -1 }, TURN, { complete });
  }

  private _allSeen(): void {
    this._isFlipping = false;
    this._next = 0;
    this._ui.listItemCard.selectedIndex = NONE;
    this._ui.tabType.mouseEnabled = true;
    // Syncs that came during the run left the view alone, so the pool's latest state is taken over
    // now.
    this._readPool();
    if (this._startsAnew) this._selectFirst();
    else this.renderPanel();
    // Cleared last, because the choice above still needs it.
    this._startsAnew = false;
  }

  // --- Red dots
  protected override checkTip(): void {
    const { Master, MAIN_TYPE, SUB_TYPE: sub } = this;
    const isOpen = Master.isSubOpen(MAIN_TYPE, sub);
    const waits = POOLS.map((type) => isOpen && this._waits(type));
    // A pool's tab lights when rewards wait or a full table of eight can be drawn. While the
    // activity is closed everything stays dark.
    const [first, second] = POOLS.map((type, i) => waits[i] || (isOpen && this._canDraw(type)));
    Master.updateSubActTip(MAIN_TYPE, sub, waits.includes(true), first || second);
    if (!this.isOpen) return;
    this._ui.imgTipTab0.visible = first;
    this._ui.imgTipTab3.visible = second;
  }

  private _waits(type: number): boolean {
    return !!this._pools.get(type)?.rewardinfos.length;
  }
  private _canDraw(type: number): boolean {
    const cost = this._costs.get(type);
    // A cost of 0 or one not yet known never counts as enough.
    return !!cost && QueryTools.getItemCountByID(cost) >= CARDS;
  }
}

/**
 * Takes the item's id from the pool's cost text; the amount isn't used.
 */
const costOf = (type: number): number => ItemTool.splitAsItem(QixiLootTpl.ofType(type)?.item).dwBaseId;
