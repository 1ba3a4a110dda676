/*
 * Runs the panel with the three bells and takes each draw from the press to its result. _ask and
 * _askBatch check room, limit and price, store the request in againInfo, then send it or let
 * tipCost ask before jade is spent. The answer arrives in _drawn, which picks the panel to show
 * it. Other panels set againInfo as well, and the result box reads it for the price of the next
 * draw. Messages about pools and changes in the bag end in _wealthChanged, which renders the open
 * panel and plans new dots.
 */
import { localStore, Tween, timer } from '#engine';
import type { Obstacle, OperResult } from '#game';
import {
  CardTool,
  CostMessageBox,
  EventSoundRes,
  GamePlayTpl,
  ItemGetPanel,
  ItemTpl,
  isBarred,
  isNewResult,
  ManagerBase,
  MyLogicData,
  NetUtils,
  openPanel,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  tellShort,
  WealthType,
} from '#game';
import type { pbChoukaData } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { zhaohuanUI } from '#views';
import { batchOf } from './batchDraw';
import { CardAniPanel } from './CardAniPanel';
import { DrawCount } from './DrawCount';
import type { DrawRequest } from './DrawRequest';
import type { Draws } from './drawPrice';
import { answerTo, coinsFor } from './drawPrice';
import { InterGralPanel } from './InterGralPanel';
import { loadReveal } from './loadReveal';
import type { RecDeliInfo } from './neighbours';
import { neighbours } from './neighbours';
import { RareDrawPanel, rareRequest } from './RareDrawPanel';
import { RecDeliBox } from './RecDeliBox';
import { SummonCmd } from './SummonCmd';
import { showSummonDots } from './SummonDots';
import type { Pool } from './SummonPools';
import { SummonPools } from './SummonPools';
import { SummonProPanel } from './SummonProPanel';
import { SummonScreen } from './SummonScreen';
import { SummonTipPanel } from './SummonTipPanel';
import { SummonTpl } from './SummonTpl';
import { RARE_POOLS, SummonType } from './SummonType';
import { sway } from './swingBell';

/** What the server answers when heroes have no room. */
const NO_PLACE = 4;
/** The pools of the three tabs. */
const TABS = [SummonType.BASE, SummonType.FRIENDSHIP, SummonType.ADVANCE] as const;
/** Their results have a feature of their own. */
const isWish = (type: number): boolean => type >= SummonType.WISH_FIRE && type <= SummonType.WISH_YINYANG;
/** Pools whose heroes appear one by one; others only list what they gave. */
const SHOW_ANI: readonly number[] = [0, 1, 2, 3, 29, 49, 72, 50, ...RARE_POOLS];
/**
 * A row of GamePlayTpl that holds the price, whereas CAPPED and FREE_DRAW are numbers of texts.
 */
const TEN_PRICE = 79; // 鸣钟十连的鸣玉
const CAPPED = 150; // 今日该卡池剩余鸣钟次数不足
/** What jade buys, with the draws as a gift: parameters for its item and its amount. */
const GIFTS = { common: [483, 484], optional: [1314, 1315] } as const;
/**
 * The same number as GIFTS in SummonDots: that sets the dot, and initPanel binds it to an image.
 */
const OFFER = 447;
const FREE_DRAW = 1292; // 免费鸣钟

/** Rings the bell: heroes come out of the mist. */
export class SummonManager extends ManagerBase<zhaohuanUI> {
  static override readonly FUN_ID = 26;
  /** The last draw that was asked for, here or by an event. */
  againInfo: DrawRequest = {};
  /** Whether heroes of no use are given up at once. */
  autoMelt = false;
  /** Icons by item. */
  readonly ResObj: Record<number, string> = {};
  /**
   * The one store of the pools' state: the screen, the batches and the dots are all handed this
   * object.
   */
  private readonly _pools = new SummonPools();
  /**
   * This and the offer are null until initPanel has the view, while messages may come sooner;
   * hence the `?.` at their uses.
   */
  private _screen: SummonScreen | null = null;
  private _offer: RecDeliBox | null = null;
  /** Of today. */
  private _adsLeft = 0;

  constructor() {
    super(zhaohuanUI);
    // Tied to the manager and not to its panel, because the panels for points and rare tickets
    // send the same request and their results arrive here too.
    SendMsgTools.addOperMsgHandler(SummonCmd.RET_SUM, (_, code, result) => this._drawn(code, result));
  }

  protected override initManager(): void {
    this.follow({
      baseLoadingOk: this._load,
      [SummonCmd.MSG_SUM]: this._told,
      itemCmdUpdateBagItem: this._wealthChanged,
      updateBagWealth: this._wealthChanged,
      [SummonCmd.INFO_AD]: ({ daytimes }) => (this._adsLeft = daytimes),
    });
    // _showAd reads _adsLeft, so the number must have been stored before it runs.
    this.followOpen({ [SummonCmd.INFO_AD]: this._showAd });
  }

  // --- For other features
  get View(): zhaohuanUI {
    return this._ui;
  }

  /** What ten draws cost in jade. */
  get time(): number {
    return GamePlayTpl.queryValueByID(TEN_PRICE);
  }

  /**
   * Null for a type that has no pool here, which callers must expect.
   */
  getDicTpl(type: number): Pool | null {
    return this._pools.get(type);
  }

  get points(): number {
    return this._pools.points;
  }

  /** Whether the player wants no bell before the heroes of this pool. */
  isSkipped(type: number): boolean {
    return this._skips.includes(type);
  }
  private get _skips(): readonly number[] {
    // Whatever is stored but is no array counts as an empty list, so no bell is skipped.
    const kept = localStore.getJSON(this._skipsKey);
    return Array.isArray(kept) ? kept : [];
  }
  /**
   * The role is part of the key, so that several roles on one device keep their own choices.
   */
  private get _skipsKey(): string {
    return `${MyLogicData.roleOnlyId}bellSkips`;
  }

  /** Asks before jade is spent on a draw. `dd` is what is drawn from. */
  tipCost(info: DrawRequest, dd = '', autosacrifice = false): void {
    const { cnt = 1, counttype, herocardid = 0, isTips = false, price = 0, type = 0 } = info;
    // Who draws something else says how.
    if (!info.fun && isBarred(this.lacksPlaces(cnt))) return;
    // The item that the jade buys, and how many of it belong to one draw. If the table says 5, ten
    // draws bring 50.
    const [gift, amount] = GIFTS[type === SummonType.OPTION_SUMMON ? 'optional' : 'common'].map(
      GamePlayTpl.queryValueByID,
    );
    const pool = dd || StrTools.getLocalText(type === SummonType.ADVANCE ? 1325 /* 长鸣 */ : 1327 /* 鸣钟 */);
    // The places must fit the marks &0 to &4 in the text: price, amount of the gift, its name,
    // draws, pool.
    const texts = [price, cnt * amount, ItemTpl.queryByID(gift)?.name ?? '', cnt, pool];
    const draw = (): void => {
      // A kind that the caller gave wins, as with a batch. Otherwise `cnt` decides, and whatever
      // isn't 10 goes out as a single draw.
      const kind = counttype || (cnt === 10 ? DrawCount.TEN : DrawCount.ONE);
      this.sendRpcNotice(SummonCmd.REQ_SUM, { choukatype: type, counttype: kind, herocardid, autosacrifice });
    };
    // The request is only sent from `fun`; a caller's own `fun` replaces it entirely.
    CostMessageBox.getMe().open({
      desc: StrTools.getLocalText(1348 /* 花费&0&鸣玉购买&1&&2&，并获赠&4&&3&次，是否继续？ */, texts),
      coin: WealthType.YB,
      num: price,
      type,
      isTips,
      fun: info.fun ?? draw,
    });
  }

  /** What keeps so many heroes from coming. */
  lacksPlaces(heroes: number): Obstacle | false {
    // With 100 places and 95 heroes, 5 more fit and 6 don't. The obstacle is the pair of command
    // and code with which the server itself would refuse.
    return MyLogicData.data.BagSize - CardTool.getCards().length < heroes && [SummonCmd.RET_SUM, NO_PLACE];
  }

  /** Looks anew for what waits to be drawn, once in a frame. */
  checkTip(): void {
    timer.callLater(this, this._showDots);
  }

  refreshRecDeli(obj: RecDeliInfo | null = null, isSend = false): void {
    // When there is no box yet, the arguments aren't evaluated either, so the tab isn't read
    // before the view exists.
    this._offer?.refresh(this._type === SummonType.ADVANCE, obj, isSend);
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    this._screen = new SummonScreen(_ui, this._pools, () => this._renewFree());
    this._offer = new RecDeliBox(_ui);
    for (const [image, dot] of [
      [_ui.imgTipInter, RDType.SUMMON_INTER],
      [_ui.imgTipAdv, RDType.SUMMON_ADV],
      [_ui.imgTipBase, RDType.SUMMON_BASE],
      [_ui.imgTipFriend, RDType.SUMMON_FRIEND],
      [_ui.imgTipWish, RDType.SUMMON_WISH],
      [_ui.imgTipRare, RDType.SUMMON_RARE],
      [_ui.boxRecDeliTip, OFFER],
    ] as const)
      RDBinder.bindRD(image, dot);
    _ui.btn1.on('click', this, () => this._ask(1));
    _ui.btn10.on('click', this, () => this._ask(10));
    _ui.btnCrazy.on('click', this, this._askBatch);
    _ui.btnIntergral.on('click', this, () => InterGralPanel.getMe().openMe());
    _ui.btnIntro.on('click', this, () => SummonProPanel.getMe().showPool(this._type));
    _ui.btnRare.on('click', this, () => RareDrawPanel.getMe().openMe());
    _ui.btnRecomm.on('click', this, () => neighbours.cardRecommTeamPanel.openMe());
    _ui.btnWish.on('click', this, () => openPanel(neighbours.wishMan ?? null));
    _ui.btnSmAd.on('click', this, this._watchAd);
    _ui.checkSkip.on('change', this, this._chooseSkip);
    // Both copies must change together: draws sent at once read autoMelt, while those that ask for
    // jade first are given AutoSaf.
    _ui.checkBack.on('click', this, () => {
      this.autoMelt = SysRef.roleInfoManager.AutoSaf = _ui.checkBack.selected;
    });
    _ui.checkCrazy.on('change', this, () => {
      this._screen?.chooseButton();
      this._wealthChanged();
    });
    _ui.tabSummon.on('select', this, this._turn);
    _ui.checkBack.selected = this.autoMelt = SysRef.roleInfoManager.AutoSaf;
    // The panel starts at the last bell, the one for ADVANCE.
    _ui.tabSummon.selectedIndex = TABS.length - 1;
  }

  override turnToFirst(): void {
    // This may be called before there is a view. Then nothing needs doing, as initPanel picks the
    // same tab.
    const { view } = this.uiLoader ?? {};
    if (view) view.tabSummon.selectedIndex = TABS.length - 1;
  }

  protected override afterOpen(): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.SUMMON_OPEN, true);
    sway(this._ui.boxBell);
    this._choosePool();
    // _choosePool has refreshed the offer already, but without leave to ask for missing info; this
    // call gives it.
    this.refreshRecDeli(null, true);
    this._showAd();
    loadReveal(this);
  }

  protected override afterClose(): void {
    this._screen?.rest();
    // afterOpen starts the swing anew, so what still moves the bell ends here.
    Tween.clearAll(this._ui.boxBell);
    // Nobody comes back to a bell that nothing rings any more.
    if (!this._rings(this._type)) this.turnToFirst();
  }

  /** For free, by tickets or by what friends send; jade asks first. */
  private _rings(type: number): boolean {
    const pool = this._pools.get(type);
    if (!pool) return false;
    // Only 'draw' counts: 'ask' would take jade, and 'short' means that something is lacking.
    return answerTo(pool.tpl, 1, this._pools.restFreeChance(type), Number.POSITIVE_INFINITY).kind === 'draw';
  }

  /** The player stands at the bell that plain tickets ring. */
  get isNear(): boolean {
    return this.isOpen && this._ui.tabSummon.selectedIndex === 0;
  }
  /** At the one that tickets ring, or jade. */
  get isFar(): boolean {
    return this.isOpen && this._ui.tabSummon.selectedIndex === TABS.length - 1;
  }
  /** The bell before the player rings once for free. */
  get ringsFree(): boolean {
    // Room counts as well: with no place for a hero, a free chance doesn't ring the bell.
    return this.isOpen && !this.lacksPlaces(1) && this._pools.restFreeChance(this._type) > 0;
  }
  private get _type(): number {
    // An index that has no pool, such as -1, falls back to ADVANCE.
    return TABS[this._ui.tabSummon.selectedIndex] ?? SummonType.ADVANCE;
  }

  /** To another bell. */
  private _turn(): void {
    this._choosePool();
    const { btn1, btn10 } = this._ui;
    if (!this._canRing(1)) SysRef.guideManager.leaveOut(btn1);
    if (!this._canRing(10)) SysRef.guideManager.leaveOut(btn10);
  }

  /** By jade, too. */
  private _canRing(draws: Draws): boolean {
    const pool = this._pools.get(this._type);
    // An unknown pool counts as one that can ring, so no button is left out just because its state
    // isn't there.
    return !pool || answerTo(pool.tpl, draws, this._pools.restFreeChance(this._type), this.time).kind !== 'short';
  }

  private _choosePool(): void {
    const { _type, _ui } = this;
    // The choice belongs to the pool and not to the panel, so it's set anew for each bell.
    _ui.checkSkip.selected = this.isSkipped(_type);
    this._screen?.offerBatches(_type);
    this._render();
    this.checkTip();
    this.refreshRecDeli();
  }

  private _chooseSkip(): void {
    // The type is taken out before it may be added, so the list never holds it twice.
    const others = this._skips.filter((type) => type !== this._type);
    localStore.setJSON(this._skipsKey, this._ui.checkSkip.selected ? [...others, this._type] : others);
  }

  private _render(): void {
    // Messages and changes in the bag lead here while the panel is closed, too.
    if (!this.isOpen) return;
    // Done before the pool is looked up, so the dots of the other tabs are right even if this tab
    // has no pool.
    this._showPoolDots();
    const pool = this._pools.get(this._type);
    if (!pool) {
      this._reportMissing('SummonManager_renderPanel');
      return;
    }
    this._screen?.render(pool, InterGralPanel.getMe().interGralCount);
    this._screen?.showCosts(pool, this.time);
  }

  /** Whether a draw of each tab could be made now. */
  private _showPoolDots(): void {
    const dots = [RDType.SUMMON_BASE, RDType.SUMMON_FRIEND, RDType.SUMMON_ADV];
    for (const [i, type] of TABS.entries()) {
      if (this._pools.get(type)) {
        // The first marks a free draw, the second any draw that can be made without asking for
        // jade.
        RDBinder.sendTip(this, dots[i], this._pools.restFreeChance(type) > 0);
        RDBinder.invite(this, dots[i], this._rings(type));
      }
    }
  }

  private _reportMissing(where: string): void {
    const { selectedIndex } = this._ui.tabSummon;
    NetUtils.submitErrorInfo(`${where}\nhave _dic:1\n_ui.tabSummon.selectedIndex:${selectedIndex}`, true);
  }

  // --- Drawing
  private _ask(draws: Draws): void {
    const { _pools, _type: type } = this;
    const pool = _pools.get(type);
    if (!pool) return;
    const { tpl } = pool;
    // A limit of 0 means none. With a limit of 50 and 45 draws counted, ten more are refused since
    // 55 is over it, but a single one passes.
    if (type === SummonType.ADVANCE && tpl.limitCnt && _pools.advancedCount + draws > tpl.limitCnt) {
      SendMsgTools.messageLocalText(CAPPED);
      return;
    }
    if (isBarred(this.lacksPlaces(draws))) return;
    // Stored before the price is judged, because tipCost works from it and _drawn later compares
    // the answer with it.
    this.againInfo = this._requestFor(tpl, draws);
    // Three ways on: 'short' names the item that is lacking, 'ask' goes through the box for jade,
    // and the rest is sent at once.
    const answer = answerTo(tpl, draws, _pools.restFreeChance(type), this.time);
    if (answer.kind === 'short') tellShort(answer.id);
    else if (answer.kind === 'ask') this.tipCost(this.againInfo, '', SysRef.roleInfoManager.AutoSaf);
    else {
      const counttype = draws === 10 ? DrawCount.TEN : DrawCount.ONE;
      this.sendRpcNotice(SummonCmd.REQ_SUM, { choukatype: type, counttype, autosacrifice: this.autoMelt });
    }
  }

  private _requestFor(tpl: SummonTpl, cnt: Draws): DrawRequest {
    const { itemCostId: id, resCostId: srcType, type } = tpl;
    // `id` is the ticket and `srcType` the other means of payment. `price` is for all `cnt` draws
    // together, not for each.
    return { type, id, cnt, srcType, price: coinsFor(tpl, cnt, this.time) };
  }

  /**
   * Always draws from ADVANCE, whichever tab is chosen.
   */
  private _askBatch(): void {
    const type = SummonType.ADVANCE;
    const pool = this._pools.get(type);
    if (!pool) {
      this._reportMissing('SummonManager_crazyChange');
      return;
    }
    const { tpl } = pool;
    const { draws: cnt, isFull, isShort, price } = batchOf(tpl, this._pools, this.time);
    // Only the first reason that holds is told: room, then tickets, then the limit.
    if (isFull) SendMsgTools.msgByOper(SummonCmd.RET_SUM, NO_PLACE);
    else if (isShort) tellShort(tpl.itemCostId);
    else if (!cnt) SendMsgTools.messageLocalText(CAPPED);
    // The messages above don't stop a batch that is merely smaller. If isFull is set and `cnt` is
    // 37, the player is told and 37 draws are still asked for.
    if (!cnt) return;
    this.againInfo = { type, id: tpl.itemCostId, cnt, srcType: tpl.resCostId, price, counttype: DrawCount.BATCH };
    // A price of 0 means that no jade is needed, so there is nothing to ask.
    if (price) this.tipCost(this.againInfo, '', SysRef.roleInfoManager.AutoSaf);
    else
      this.sendRpcNotice(SummonCmd.REQ_SUM, {
        choukatype: type,
        counttype: DrawCount.BATCH,
        autosacrifice: this.autoMelt,
      });
  }

  /**
   * Errors, wishes and results already seen end here. After that againInfo is made to fit the
   * answer, since the result panels offer the next draw from it, and only then is a panel chosen.
   */
  private _drawn(code: number, result: OperResult): void {
    const type = Number(result.nParam1);
    // Events that draw for themselves also tell their last result again.
    if (code || isWish(type) || !isNewResult(Number(result.nParam5), `draw${type}`)) return;
    const isOne = Number(result.nParam2) === 1;
    const isBatch = Number(result.nParam3) === 2;
    // The page may have been loaded anew since it was asked for.
    const draws = isOne ? 1 : 10;
    const pool = this._pools.get(type);
    const rare = RARE_POOLS.includes(type) ? SummonTpl.queryByType(type) : null;
    // Rare draws get a fresh request from the table each time, so price and count fit this answer
    // whatever was asked for last.
    if (rare) this.againInfo = rareRequest(rare, draws);
    else if (this.againInfo.type !== type)
      // Draws of events only go on in their own windows, which ask before they take jade.
      this.againInfo = pool && type !== SummonType.HERO_TEST ? this._requestFor(pool.tpl, draws) : {};
    // A draw from a table of heroes is revealed too, though SHOW_ANI may not list its type.
    const isOfTable = this.againInfo.type === type && !!this.againInfo.cardTable;
    // Results of treasure pools pass both branches and are not shown from here.
    if ((SHOW_ANI.includes(type) || isOfTable) && !this._pools.isTreasure(type)) {
      SummonTipPanel.getMe().closeMe();
      // Only these two types have batches; for others the mark is ignored. A batch is listed at
      // once instead of being revealed card by card.
      const hasBatches = type === SummonType.ADVANCE || type === SummonType.OPTION_SUMMON;
      if (hasBatches && isBatch) openItem(result);
      else CardAniPanel.getMe().showPanel(result, { isSingle: isOne, cost: rare && this.againInfo });
    } else if (!this._pools.isTreasure(type)) openItem(result);
  }

  // --- What the server tells
  private _load(): void {
    this._pools.load();
    this.checkTip();
  }

  private _told(state: pbChoukaData): void {
    // The state goes in first, because the offer, the panel and the dots below are refreshed after
    // it and read the pools.
    this._pools.take(state);
    this.refreshRecDeli(null, true);
    this._wealthChanged();
  }

  private _wealthChanged(): void {
    // Does nothing while the panel is closed, but the dots must follow even then.
    this._render();
    this.checkTip();
  }

  private _showDots(): void {
    showSummonDots(this, this._pools, InterGralPanel.getMe().interGralCount);
  }

  private _renewFree(): void {
    // The screen calls this back, which may happen once the panel is closed.
    if (!this.isOpen) return;
    this._pools.renewFree(TABS);
    this._wealthChanged();
  }

  // --- A draw for who watches an advertisement
  private _showAd(): void {
    const { btnSmAd, imgTipSmAd } = this._ui;
    btnSmAd.visible = imgTipSmAd.visible = this._adsLeft > 0 && PfApi.getMe().offersAds;
  }

  private _watchAd(): void {
    const name = StrTools.getLocalText(FREE_DRAW);
    // The free draw is asked for in the callback, not at the press itself.
    PfApi.getMe().earnByAd(0, name, () => SysRef.earned.send(SummonCmd.REQ_GET_AD_RWD, null));
  }
}

/**
 * The ids stand in errItems, and each amount belongs to the id at the same place. A missing amount
 * counts as 1.
 */
const openItem = ({ errItems, operItems }: OperResult): void =>
  ItemGetPanel.showPanel(errItems.map((id, i) => ({ dwBaseId: Number(id), dwCount: Number(operItems[i] ?? 1) })));
