/*
 * Keeps the day's instant hunts, which use a free chance, a bought one or a card, and draws the
 * panel that offers them. '7.16' overwrites the three counters and the stage, '28.29' sets the
 * counters to zero, and the chances shown are worked out from them. A redraw runs from _render
 * through renderCostItem to renderHuntInfo, where the card tick chooses between the view of cards
 * and that of chances. A press ends in _hunt, which checks the chances again and passes the
 * request to adventureManager; the counters stay as they are until the next message.
 */
import { timer } from '#engine';
import type { AutoHuntingTpl as Stage } from '#game';
import {
  AutoHuntingTpl,
  ChoicenessTpl,
  CoinType,
  EconomySrv,
  eTeQuanType,
  GameAction,
  GamePlayTpl,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  NetUtils,
  openPanel,
  RDBinder,
  RDType,
  ReChargeTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  UIStage,
  UITools,
  VIPTpl,
  WealthType,
} from '#game';
import type { pbAdventureInfo } from '#netData';
import { zhandou6UI } from '#views';
import { AdventureOptType } from './AdventureOptType';
import { huntRates } from './huntRates';
import { CARD_HUNTS, FREE_HUNTS, PERIOD, QUICK_HUNT, QUICK_HUNT_LEVEL } from './huntRules';
import { neighbours } from './neighbours';
import { QuickHuntCostTpl } from './QuickHuntCostTpl';
import { getTimeTextByTime } from './QuickHuntTeQuanCell';

/** Row of the privilege that is offered here. */
const PRIVILEGE = 58;
/** Row of the month card. */
const MONTH_CARD = 120;
const TIP = 12000003;
const CARD_ID = 151; // 疾巡用的道具
/** Ms between two presses. */
const PAUSE = 500;
const ENOUGH = '#147558';
const NONE = '#C42424';
const TEXTS = {
  about: 2, // 一次疾巡，立得2小时的巡泽所得
  noCard: 1453, // 背包中没有&0&
  bought: 1455, // 可购买次数：&0&
  byCard: 1456, // 道具可用次数：&0&
  cardsGone: 1459, // 今日次数已用完
  free: 1460, // 免费次数：&0&
  hunt: 1461, // 免费疾巡
  improve: 1463, // 提升特权
  gone: 1464, // 今日购买次数已用完
  useCard: 62822006, // 用&0&疾巡
  cards: 62822007, // 背包中有&0&张
};

/** Brings hours of the hunt at once: free, for money of the game, or by a card. */
export class QuickHuntManager extends ManagerBase<zhandou6UI> {
  /** From this level on. */
  readonly OPEN_LEV = QUICK_HUNT_LEVEL;
  /**
   * Counts down the rest of the privilege. Every renderHuntInfo stops it and starts it anew if
   * need be, and afterClose stops it because loop writes to the panel.
   */
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
  /**
   * The three counters hold what is used, not what is left: the limits can change during the day
   * with the privilege or the VIP level.
   */
  private _usedChance = 0;
  private _usedPayChance = 0;
  private _useItemCnt = 0;
  private _useItem = false;
  /** What the button says. */
  private _isFree = false;
  /**
   * Minus infinity lets the first press through, whatever timer.now is by then.
   */
  private _lastReqT = Number.NEGATIVE_INFINITY;
  private stageID = 0;

  constructor() {
    super(zhandou6UI);
    this._timer.timerListener = (rest) => this.loop(rest);
  }

  protected override initManager(): void {
    RDBinder.leadTo(TIP, RDType.STAGE);
    // These handlers change counters and the tip but touch no _ui; drawing is left to followOpen.
    // For '7.16', updateHuntInfo has to run before _render, which reads the fields it writes.
    this.follow({
      '7.16': this.updateHuntInfo,
      privilegeBuyOk: this.checkTipOper,
      '28.29': this._newDay,
      baseLoadingOk: this.checkTipOper,
      masterLevelChange: this.checkTipOper,
    });
    this.followOpen({
      '7.16': this._render,
      privilegeBuyOk: this._render,
      '28.29': this._render,
      vipLevChange: this._render,
      itemCmdUpdateBagItem: this.renderCostItem,
    });
  }

  override get whyClosed(): string {
    const isOpen = MyLogicData.getLevel() >= this.OPEN_LEV;
    return isOpen ? super.whyClosed : StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [this.OPEN_LEV]);
  }

  /** Tasks and links lead here, too. */
  override beforeOpen(): boolean {
    // The level is checked here as well as in whyClosed, and a refusal tells the player why.
    if (MyLogicData.getLevel() >= this.OPEN_LEV) return true;
    SendMsgTools.messageLocalText(1779 /* 达到&0&级开放疾巡 */, [this.OPEN_LEV]);
    return false;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.labDesc.innerHTML = StrTools.getLocalText(TEXTS.about);
    UITools.fillIcon2CtnCheck(_ui.imgUseItem, this._card);
    _ui.htmlUseItem.innerHTML = StrTools.getLocalText(TEXTS.useCard, [this._cardName]);
    _ui.listRmb.array = [...(this._offer?.goods ?? [])];
    _ui.bthBuy.label = this._recharge?.name ?? '';
    // Without a recharge row the label stays empty and a click on the buy button does nothing, so
    // the missing row is reported with the ids that led to it.
    if (!this._recharge) {
      const lines = ['QuickHuntManager', `mydb_recharge_tbl: ${this._offer?.rechargeid}`, `${PRIVILEGE}`];
      NetUtils.submitErrorInfo(lines.join('\n'));
    }
    _ui.cUseItem.on('click', this, this._tickCard);
    _ui.btnFreeCombat.on('click', this, this._hunt);
    _ui.btnAct.on('click', this, this.gotoPrivAddTime);
    _ui.bthBuy.on('click', this, () => this._recharge && EconomySrv.gotoPrepay(this._recharge));
    _ui.goAd.on('click', this, () => GameAction.doAction(GameAction.eActionID.zhongShenKa));
  }

  protected override afterOpen(): void {
    this._ui.boxAdTip.visible = !!neighbours.adManager?.isShow && !SysRef.foreverCard.isShut;
    this._render();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  // --- What is left of today
  get maxFreeChance(): number {
    return FREE_HUNTS + SysRef.spMallManager.getValueByType(eTeQuanType.ETQT_QUICKFIGHTITMES);
  }
  get restFreeChance(): number {
    // The limit can fall below what is used when the privilege ends: with 4 used and a limit that
    // drops from 5 to 3, this gives 0 and not -1.
    return Math.max(0, this.maxFreeChance - this._usedChance);
  }
  get maxPayChance(): number {
    // A VIP level without a row allows no bought hunts.
    return VIPTpl.queryByLev(MyLogicData.VipLev)?.quickHuntChance ?? 0;
  }
  /** Bought ones, when the free ones are gone. */
  get restChance(): number {
    // Free and bought hunts are not added up: 2 free and 3 to buy give 2, and only with 0 free
    // does it give 3.
    return this.restFreeChance || Math.max(0, this.maxPayChance - this._usedPayChance);
  }
  get itemLeftChance(): number {
    return Math.max(0, CARD_HUNTS - this._useItemCnt);
  }

  /** Cards are used, not money. */
  get useItem(): boolean {
    return this._useItem;
  }
  set useItem(value: boolean) {
    // The choice is kept even while the panel is closed; the tick box and the rest are touched
    // only when it is open.
    this._useItem = value;
    if (!this.isOpen) return;
    this._ui.cUseItem.selected = value;
    this.renderHuntInfo();
  }

  private updateHuntInfo(info: pbAdventureInfo): void {
    this._usedChance = info.quickdaytimes;
    this._usedPayChance = info.quickdaytimesbuy;
    this._useItemCnt = info.quickcarddaytimeused;
    this.stageID = info.curroundindex;
    this.checkTipOper();
  }

  private _newDay(): void {
    // The stage and the choice of cards outlast the day; only the counters start again.
    this._usedChance = this._usedPayChance = this._useItemCnt = 0;
    this.checkTipOper();
  }

  private checkTipOper(): void {
    // Several events may ask for this in a row. The check is put off and reads level and chances
    // when it runs, not when it was asked for.
    timer.callLater(this, this._tellTip);
  }

  private _tellTip(): void {
    // Only free hunts raise the tip; bought ones and cards don't.
    RDBinder.sendTip(this, TIP, MyLogicData.getLevel() >= this.OPEN_LEV && this.restFreeChance > 0);
  }

  /** 2: without the privilege. 1: with it, but a higher VIP level would bring more. 0: there is no more to have. */
  private checkBattleWay(): number {
    if (!SysRef.spMallManager.isPrivilegeActivated(eTeQuanType.ETQT_QUICKFIGHTITMES)) return 2;
    return MyLogicData.VipLev < VIPTpl.maxVipLev ? 1 : 0;
  }

  private _render(): void {
    this.renderStageInfo();
    this.renderCostItem();
  }

  private renderStageInfo(): void {
    const { _ui } = this;
    const row = AutoHuntingTpl.queryByID(this.stageID);
    // QUICK_HUNT is in ms and PERIOD in seconds, so this is the number of yields that one hunt
    // brings. If they were 7,200,000 and 60, it would be 120.
    const periods = QUICK_HUNT / 1000 / PERIOD;
    // Rounded down once, after both factors: a yield of 15 over 120 periods at a rate of 1.5 gives
    // 2700. A stage without a row shows 0.
    const write = (yields: keyof Stage, rate = 1): string =>
      StrTools.getCurrencyStr(Math.floor(Number(row?.[yields] ?? 0) * periods * rate));
    _ui.labExpEff.text = write('expEff', huntRates.exp());
    _ui.labGoldEff.text = write('goldEff', huntRates.gold());
    _ui.labCardExpEff.text = write('cardExpEff', huntRates.heroExp());
    _ui.labEngrgyEff.text = write('energyEff', huntRates.energy());
    _ui.labPrest.text = write('prestEff');
  }

  private renderCostItem(): void {
    const count = this._cards;
    this._ui.labItemCnt.text = StrTools.getLocalText(TEXTS.cards, [count]);
    // Without cards it is switched off, which draws the rest.
    if (count === 0 && this.useItem) this.useItem = false;
    else this.renderHuntInfo();
  }

  private renderHuntInfo(): void {
    const { _ui } = this;
    const way = this.checkBattleWay();
    const end = SysRef.spMallManager.getTimeByType(eTeQuanType.ETQT_QUICKFIGHTITMES);
    const isActive = way < 2;
    const { isShut } = SysRef.spMallManager;
    // A running privilege stays visible even when the mall is shut; without one there would be
    // nothing to buy.
    _ui.boxPrivilege.visible = isActive || !isShut;
    _ui.imgAct.visible = isActive;
    _ui.tip.visible = _ui.bthBuy.visible = !isActive;
    // Cleared before the countdown, since loop writes this label only while one runs. Otherwise
    // the time of an ended privilege would stay.
    _ui.labPrivTime.text = '';
    this._timer.stopCount();
    // Both times are in seconds and the timer takes ms: an end of 5000 at server time 4940 starts
    // at 60,000. An end of 0 or below starts nothing.
    if (end > 0) this._timer.startCount(1000 * (end - MyLogicData.data.srvSysSec));
    if (this.useItem) this._renderCard();
    else this._renderChances(isShut ? 0 : way);
    this.renderVipMonthCard();
  }

  private _renderCard(): void {
    const left = this.itemLeftChance;
    this._write(TEXTS.byCard, left, CARD_HUNTS);
    if (left) this._offerHunt('', CoinType.getItemIcon(this._card), 1);
    else this._offerHunt(StrTools.getLocalText(TEXTS.cardsGone), '', 0, true);
  }

  private _renderChances(way: number): void {
    const { getLocalText } = StrTools;
    const { maxFreeChance, maxPayChance, restChance, restFreeChance } = this;
    if (restFreeChance) {
      this._write(TEXTS.free, restFreeChance, maxFreeChance);
      this._offerHunt(getLocalText(TEXTS.hunt));
      return;
    }
    this._write(TEXTS.bought, restChance, maxPayChance);
    // The price of the next one: after 2 bought hunts it is row 3, and past the end of the table
    // the last row applies.
    const price = QuickHuntCostTpl.next(this._usedPayChance)?.reqYB ?? 0;
    // With nothing left the button stays enabled for ways 1 and 2, because _hunt then leads to the
    // privileges. Way 0 disables it.
    if (restChance) this._offerHunt('', CoinType.getCoinResId(WealthType.YB), price);
    else this._offerHunt(getLocalText(way ? TEXTS.improve : TEXTS.gone), '', 0, way === 0);
  }

  private _write(text: number, left: number, allowed: number): void {
    // 3 left of 5 reads 3/5 in the colour ENOUGH, 0 of 5 reads 0/5 in NONE.
    const count = StrTools.formatHTML(`{c:${left ? ENOUGH : NONE} ${left}/${allowed}}`);
    this._ui.labRestT.innerHTML = StrTools.getLocalText(text, [count]);
  }

  /** The button has a label, or what the hunt costs. */
  private _offerHunt(label: string, icon = '', cost = 0, disabled = false): void {
    const { boxCost, btnFreeCombat, labCost, imgCost } = this._ui;
    btnFreeCombat.label = label;
    btnFreeCombat.disabled = disabled;
    boxCost.visible = icon !== '';
    // Also true for the labels without a hunt behind them. That does no harm in _hunt, whose check
    // asks for restChance as well.
    this._isFree = icon === '';
    labCost.text = `${cost}`;
    imgCost.skin = icon && `icon/${icon}`;
  }

  private renderVipMonthCard(): void {
    const privilegeTpl = ChoicenessTpl.queryByID(MONTH_CARD);
    const end = SysRef.spMallManager.getTimeByType(eTeQuanType.ETQT_GUAJI_EXP);
    this._ui.boxMonthCard.visible = end !== 0 || !SysRef.spMallManager.isShut;
    // An end of -1 is passed on as it is, since the subtraction would turn "for ever" into a time
    // long past. An end of 0 comes out negative, which the cell takes as not active.
    this._ui.vipMonthCardBox.dataSource = {
      lastTime: end === -1 ? -1 : 1000 * (end - MyLogicData.data.srvSysSec),
      rechargeTpl: ReChargeTpl.queryByID(privilegeTpl?.rechargeid ?? 0),
      privilegeTpl,
    };
  }

  /** What is left of the privilege. */
  private loop(rest: number): void {
    this._ui.labPrivTime.text = getTimeTextByTime(rest);
    // The end of the privilege changes limits and button, so all of it is drawn again.
    if (rest === 0) this.renderHuntInfo();
  }

  private _tickCard(): void {
    const isTicked = this._ui.cUseItem.selected;
    if (isTicked && !this._cards) SendMsgTools.messageLocalText(TEXTS.noCard, [this._cardName]);
    // Goes through the setter even when refused: that takes the tick off the box again.
    this.useItem = isTicked && this._cards > 0;
  }

  private _hunt(): void {
    if (timer.now - this._lastReqT < PAUSE) return;
    this._lastReqT = timer.now;
    const { adventureManager } = SysRef;
    // A privilege has ended this very second: nobody pays for what was free.
    if (this._isFree && !this.useItem && !this.restFreeChance && this.restChance) {
      // This draw puts the price on the button and clears _isFree, so the next press is a purchase
      // the player has seen.
      this.renderHuntInfo();
      return;
    }
    // Counts are checked for the chosen means only: a player with cards ticked isn't moved on to
    // bought hunts when the cards of the day are used up.
    if (this.useItem ? this.itemLeftChance : this.restChance)
      adventureManager.checkEnergy2Battle(AdventureOptType.AOT_GETPRIZEQUICK, this.useItem ? 1 : 0);
    else this.gotoPrivAddTime();
  }

  /** To more privileges. */
  private gotoPrivAddTime(): void {
    if (!openPanel(SysRef.spMallManager)) SendMsgTools.messageLocalText(TEXTS.gone);
  }

  private get _card(): number {
    return GamePlayTpl.queryValueByID(CARD_ID);
  }
  private get _cardName(): string {
    return ItemTpl.queryByID(this._card)?.name ?? '';
  }
  private get _cards(): number {
    return MyLogicData.data.bag.getItemCountByBaseId(this._card);
  }
  private get _offer(): ChoicenessTpl | null {
    return ChoicenessTpl.queryByID(PRIVILEGE);
  }
  private get _recharge(): ReChargeTpl | null {
    return ReChargeTpl.queryByID(this._offer?.rechargeid ?? 0);
  }
}
