/*
 * Keeps the board of errands as the server last told it and turns taps into requests. A "9.14"
 * replaces the log, from which _listOrders builds the sorted list that the panel shows. A refresh
 * by hand is sent at once or after a question, while dealing by itself goes through reqOper, a
 * roll of five seconds in loop and one request at its end. During the roll renderPanel and _tick
 * hold still. checkTip also works while the panel is closed and sets its own timer for the next
 * arrival.
 */
import { timer } from '#engine';
import type { ItemRecord, OperResult } from '#game';
import {
  askToPay,
  CoinType,
  eTeQuanType,
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  ItemTool,
  ManagerBase,
  MessageBox,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  WealthType,
} from '#game';
import type { stSyncTakeawayLog } from '#netData';
import { TakeawayfoodUI } from '#views';
import { AutoUseYBPanel } from './AutoUseYBPanel';
import { OrderAutoPanel } from './OrderAutoPanel';
import { OrderTpl } from './OrderTpl';
import type { Order } from './orderRules';
import { byUrgency, GOOD, hurryPrice, ORDERS, OrderState, Refresh, stateOf } from './orderRules';
import { PreAutoPanel } from './PreAutoPanel';

const AUTO_FUNC = 113;
/** Of what privileges add or save. */
const WHOLE = 10_000;
const FREE_A_DAY = 267; // 跑商每日免费刷新次数
const PRICE = 268; // 跑商付费刷新一次的鸣玉
const ITEM = 269; // 跑商刷新用的道具
const COST_BASE = 342;
const COST_SPACE = 343;
const COST_YB = 344;
const NAMES = 1905; // 珍品|灵品|仙品|圣品
const SURE = 1908; // 还有&0&以上的订单未派送，确定刷新吗？
const AUTO = 1910; // 自动刷新
const ROLLING = 1911; // 刷新中···
const PRIVILEGE_HELP = 17; // 1. 派送特权会增加每日可接的订单数量。 2. 特权期间派送时间缩短，奖励更多。
const HELP = 1043; // 1. 接下订单后，派出符合要求的英雄，时间到即可领取奖励。 2. 派送中的英雄仍…
const DESC = 1042; // 面要坨了，谁跑一趟
/** Ms of a roll. */
const ROLL = 5000;
/** Ms of each picture in it. */
const PICTURE = 50;
/** Ms of each letter on the button. */
const LETTER = 200;
/** A result of "9.47": no order waits on the board, and there is no place for another. */
const ALL_TAKEN = 5;

/** Errands for heroes: a board of them, dealt anew for nothing, tickets or jade. */
export class OrderManager extends ManagerBase<TakeawayfoodUI> {
  static override readonly FUN_ID = 51;
  static readonly AUTO_SPEED = 667;

  private _log: stSyncTakeawayLog = { infos: [], refreshtimes: 0 };
  /**
   * Holds the states as they were at the last listing; _tick compares them with the present ones
   * to see whether anything has arrived.
   */
  private _list: readonly Order[] = [];
  private _target = 0;
  private _usesYB = false;
  /** What flies past while the board is dealt by itself. */
  private _rolling: readonly OrderTpl[] = [];
  /**
   * Steps of the roll already shown, as with the letters below; both start at 0 again with each
   * roll.
   */
  private _pictures = 0;
  private _letters = 0;
  private readonly _roll = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(TakeawayfoodUI);
    this._roll.timerListener = (rest) => this.loop(rest);
  }

  protected override initManager(): void {
    this.follow({
      '9.14': this._told,
      '9.47': ({ errcode }) => SendMsgTools.msgByOper('9.47', errcode),
      funcConditionInited: this.checkTip,
      masterLevelChange: this.checkTip,
      vipLevChange: this.checkTip,
      privilegeBuyOk: this._changed,
      updateBagWealth: this._changed,
      itemCmdUpdateBagItem: this._changed,
    });
    SendMsgTools.addOperMsgHandler('9.17', (_, code, result) => this._claimed(code, result));
  }

  /** Refreshes that are left for nothing today. */
  get freeLeft(): number {
    return Math.max(0, GamePlayTpl.queryValueByID(FREE_A_DAY) - this._log.refreshtimes);
  }

  /** Heroes on their way. */
  get senders(): ReadonlySet<number> {
    // Every order in the log counts, also one that is done but not yet claimed, so its heroes stay
    // taken as long as the log lists them there.
    return new Set(this._log.infos.flatMap(({ heros }) => heros));
  }

  /** What it costs to end an order now. */
  priceOf({ data }: Order): number {
    const [base, space, price] = [COST_BASE, COST_SPACE, COST_YB].map(GamePlayTpl.queryValueByID);
    // nSec is the moment of arrival in server seconds, so the difference is the time still to be
    // bought off.
    return hurryPrice(data.nSec - MyLogicData.data.srvSysSec, { base, space, price });
  }

  /** Seconds that an order takes, with what privileges save. */
  timeOf({ time }: OrderTpl): number {
    // A privilege of 2000 saves a fifth: 3600 seconds become 2880.
    return time * (1 - SysRef.spMallManager.getValueByType(eTeQuanType.ETQT_TW_Q_R) / WHOLE);
  }

  /** What it brings, with what privileges add. Of single things only every few orders bring one more. */
  rewardsOf({ rwds }: OrderTpl): readonly ItemRecord[] {
    const rate = 1 + SysRef.spMallManager.getValueByType(eTeQuanType.ETQT_TW_D_F) / WHOLE;
    // Rounds down per item: with a privilege of 2500, ten of something become 12 and not 12.5.
    return ItemTool.splitAsItems(rwds).map((item) => ({ ...item, dwCount: Math.floor(item.dwCount * rate) }));
  }

  /** Of the whole way, how much is left. */
  restOf({ data, tpl }: Order): { readonly rest: number; readonly share: number } {
    const rest = Math.max(0, data.nSec - MyLogicData.data.srvSysSec);
    // With 900 of 3600 seconds left the share is 0.75. The inner minimum keeps it from falling
    // below 0 when more time is left than the order would take now.
    return { rest, share: 1 - Math.min(1, rest / this.timeOf(tpl)) };
  }

  /** Deals until an order of this quality comes. */
  reqOper(index: number, useYB = false): void {
    const asks = PreAutoPanel.getMe();
    // A waiting order of this quality or better could be lost, so that question comes first and
    // nothing starts in this call.
    if (!asks.selected && this._hasWaiting(index)) {
      asks.open({ index });
      return;
    }
    const { selected } = AutoUseYBPanel.getMe();
    this._usesYB = selected;
    // Jade matters here only when neither a ticket nor a free refresh is left. One refresh must
    // then be affordable, and the player must have agreed, either earlier by the tick or just now:
    // AutoUseYBPanel calls back with useYB set, which keeps it from asking twice.
    if (!this._tickets && !this.freeLeft) {
      if (MyLogicData.isNotEnough([{ id: WealthType.YB, count: GamePlayTpl.queryValueByID(PRICE) }], true)) return;
      if (!selected && !useYB) {
        AutoUseYBPanel.getMe().open({ index });
        return;
      }
      this._usesYB = true;
    }
    asks.confirm = false;
    this._target = index;
    // Only lesser orders fly past, so none of the wanted quality seems to slip by. The list must
    // not be empty, because _flying divides by its length; OrderAutoPanel offers 2 as the lowest
    // target, which leaves quality 1.
    this._rolling = OrderTpl.all.filter(({ quality }) => quality < index);
    [this._pictures, this._letters] = [0, 0];
    // Keeps the board from being tapped during the roll; the end of loop and afterClose both turn
    // it on again.
    this._ui.boxContent.mouseEnabled = false;
    this._roll.startCount(ROLL, 0, PICTURE);
  }

  /** While the board is dealt by itself: orders fly past, and the button counts letters. */
  loop(rest: number): void {
    // The roll is mere show until its end, where the one request goes out. A panel closed before
    // that has asked for nothing.
    if (!this.isOpen) return;
    const { _ui } = this;
    const passed = ROLL - rest;
    if (rest <= 0) {
      _ui.boxContent.mouseEnabled = true;
      _ui.btnAuto.label = StrTools.getLocalText(AUTO);
      this.sendRpcNotice('9.47', { rare: this._target, useyb: this._usesYB });
      this.renderPanel();
      return;
    }
    // Counts steps and not calls: after 120 ms the step is 3, and a late call jumps ahead instead
    // of catching up picture by picture.
    if (Math.ceil(passed / PICTURE) > this._pictures) {
      this._pictures = Math.ceil(passed / PICTURE);
      _ui.listOrder.array = Array.from({ length: ORDERS }, (_, i) => this._flying(this._pictures + i));
    }
    if (Math.ceil(passed / LETTER) > this._letters) {
      this._letters = Math.ceil(passed / LETTER);
      const text = StrTools.getLocalText(ROLLING);
      // With a text of six letters, step 1 shows one, step 6 shows all, and step 7 begins again
      // with one.
      _ui.btnAuto.label = text.slice(0, ((this._letters - 1) % text.length) + 1);
    }
  }

  /** Red dots, and the entry of the hunt. */
  checkTip(): void {
    const { huntHeadManager, othersManager } = SysRef;
    const energy = MyLogicData.data.wealth.OrderEnergy;
    const { srvSysSec: now } = MyLogicData.data;
    const isOpened = SysRef.funcopenManager.sysAvailable(OrderManager.FUN_ID);
    huntHeadManager.funcVis(RDType.ORDER, isOpened);
    huntHeadManager.OrderEnergy = othersManager.MaxEnergy ? energy / othersManager.MaxEnergy : 0;
    const ends = this._log.infos.filter(({ nState }) => nState).map(({ nSec }) => nSec);
    const isDone = ends.some((end) => end <= now);
    // Without an order on its way this is Infinity, which the check below keeps away from the
    // timer.
    const next = Math.min(...ends.filter((end) => end > now));
    // Clearing first leaves a single timer however often this runs. It calls this method again at
    // the next arrival, so the dots change without the panel being open.
    timer.clear(this, this.checkTip);
    if (Number.isFinite(next)) timer.once(1000 * (next - now), this, this.checkTip);
    // Before the maximum is known it is 0, and without the middle condition no energy at all would
    // count as full.
    const isFull = isOpened && othersManager.MaxEnergy > 0 && energy >= othersManager.MaxEnergy;
    RDBinder.sendTip(this, RDType.ORDER_TIP, isDone, energy);
    RDBinder.invite(this, RDType.ORDER_TIP, isFull);
    RDBinder.sendTip(this, RDType.STAGE, isDone);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const ticket = GamePlayTpl.queryValueByID(ITEM);
    _ui.imgItem.resID = _ui.imgIconItem1.resID = CoinType.getItemIcon(ticket);
    _ui.labYbCost.text = `${GamePlayTpl.queryValueByID(PRICE)}`;
    _ui.htmlDesc.innerHTML = StrTools.formatHTMLById(DESC);
    Object.assign(_ui.listOrder.scrollBar, { elasticDistance: 100, elasticTime: 100 });
    const ways = [
      [_ui.btnRefresh, Refresh.FREE],
      [_ui.btnRefreshYB, Refresh.BY_YB],
      [_ui.btnRefreshItem, Refresh.BY_ITEM],
    ] as const;
    for (const [button, kind] of ways) button.on('click', this, () => this._refresh(kind));
    _ui.btnGetAll.on('click', this, this.getAll);
    _ui.btnAccess.on('click', this, () => SysRef.itemTips.openId(ticket));
    _ui.btnSP.on('click', this, () => SysRef.spMallManager.openMe());
    _ui.btnPriv.on('click', this, () => IntroPanel.getMe().showIntro(PRIVILEGE_HELP));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(HELP));
    // The box shows only while the choice is remembered, so a tap on it can only mean to forget;
    // drawing anew then hides it.
    _ui.checkDirect.on('click', this, () => {
      OrderAutoPanel.getMe().forget();
      this.renderPanel();
    });
    _ui.btnAuto.on('click', this, () => {
      PreAutoPanel.getMe().confirm = false;
      // Refuses here with the text of the server's own result, without sending anything. Otherwise
      // openMe either shows the choice or, when it is remembered, starts the roll at once.
      if (this._isFull) SendMsgTools.msgByOper('9.47', ALL_TAKEN);
      else OrderAutoPanel.getMe().openMe();
    });
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this.every(1000, this._tick);
  }

  protected override afterClose(): void {
    // Undoes by hand what reqOper has set, since a stopped roll does not reach the end of loop.
    this._roll.stopCount();
    this._ui.boxContent.mouseEnabled = true;
    this._ui.btnAuto.label = StrTools.getLocalText(AUTO);
  }

  renderPanel(): void {
    // A render during the roll would put the real orders over those that fly past, for instance
    // when the bag changes.
    if (!this.isOpen || this._roll.running) return;
    const { _ui } = this;
    const { funcopenManager, othersManager, spMallManager } = SysRef;
    const energy = MyLogicData.data.wealth.OrderEnergy;
    _ui.checkAuto.visible = funcopenManager.sysAvailable(AUTO_FUNC);
    _ui.boxDirect.visible = _ui.checkDirect.selected = OrderAutoPanel.getMe().remembers;
    // Must come before the button below, because _delivered reads the list that is built here.
    this._listOrders();
    _ui.btnGetAll.disabled = !this._delivered.length;
    _ui.labItemNum.text = `${this._tickets}`;
    _ui.barEnergy.value = othersManager.MaxEnergy ? energy / othersManager.MaxEnergy : 0;
    _ui.labEnergy.text = `${energy}/${othersManager.MaxEnergy}`;
    // Exactly one of the three ways is offered: free refreshes first, then tickets, then jade.
    _ui.btnRefresh.visible = this.freeLeft > 0;
    _ui.btnRefresh.label = `免费刷新 ${this.freeLeft}`;
    _ui.btnRefreshItem.visible = !this.freeLeft && this._tickets > 0;
    _ui.btnRefreshYB.visible = !this.freeLeft && !this._tickets;
    _ui.imgAct.visible =
      spMallManager.getValueByType(eTeQuanType.ETQT_TW_Q_O) > 0 &&
      spMallManager.getValueByType(eTeQuanType.ETQT_TW_Q_R) > 0;
    _ui.btnSP.visible = !_ui.imgAct.visible && !spMallManager.isShut;
  }

  private get _delivered(): readonly Order[] {
    return this._list.filter(({ data }) => data.state === OrderState.DONE);
  }

  private getAll(): void {
    this.claim(this._delivered.map(({ tpl }) => tpl.id));
  }

  claim(nIDs: number[]): void {
    SysRef.sendRpcNotice('9.17', { nIDs });
  }

  hurry(order: Order): void {
    // The price is that of the moment of asking; it is not sent along, only the order's id is.
    const price = this.priceOf(order);
    askToPay(`花费${price}鸣玉，让这一单立刻送到吗？`, { id: WealthType.YB, count: price }, () =>
      SysRef.sendRpcNotice('9.18', { nID: order.tpl.id }),
    );
  }

  private get _tickets(): number {
    return QueryTools.getItemCountByID(GamePlayTpl.queryValueByID(ITEM));
  }

  private _hasWaiting(quality: number): boolean {
    return this._list.some(({ data, tpl }) => data.state === OrderState.WAITING && tpl.quality >= quality);
  }

  /** Heroes run all errands that there can be: none is left to be dealt anew. */
  private get _isFull(): boolean {
    const { infos } = this._log;
    // The privilege adds places to those of the board. Any order that still waits means there is
    // something to deal anew.
    const most = ORDERS + SysRef.spMallManager.getValueByType(eTeQuanType.ETQT_TW_Q_O);
    return infos.length >= most && infos.every(({ nState }) => nState);
  }

  private _refresh(rType: number): void {
    const send = (): void => void SysRef.sendRpcNotice('9.15', { rType });
    // Asks before a good order that nobody runs yet is thrown away; without one the request goes
    // out directly.
    if (this._hasWaiting(GOOD))
      MessageBox.showMsg(StrTools.getLocalText(SURE, [StrTools.getLocalText(NAMES).split('|')[1]]), send);
    else send();
  }

  private _listOrders(): void {
    const { srvSysSec: now } = MyLogicData.data;
    this._list = this._log.infos
      .flatMap((info) => {
        // An order whose template is not found is left out instead of breaking the list.
        const tpl = OrderTpl.queryByID(info.nID);
        return tpl ? [{ tpl, data: { ...info, state: stateOf(info, now) } }] : [];
      })
      .sort(byUrgency);
    this._ui.listOrder.array = this._list;
    this._ui.labNull.visible = !this._list.length;
    this.checkTip();
  }

  private _flying(at: number): Order {
    // Steps of 7 keep neighbours on the board from being neighbours in the table: of 20 orders,
    // places 3 and 4 show numbers 1 and 8.
    const tpl = this._rolling[(at * 7) % this._rolling.length];
    return { tpl, data: { nID: tpl.id, nSec: 0, nState: 0, heros: [], state: OrderState.WAITING } };
  }

  /** Those on their way move on, and arrive. */
  private _tick(): void {
    if (this._roll.running) return;
    const { srvSysSec: now } = MyLogicData.data;
    // Only a change of state needs a new list with its sorting and buttons; otherwise the cells
    // just move their clocks and runners.
    if (this._list.some(({ data }) => stateOf(data, now) !== data.state)) this.renderPanel();
    else for (const cell of this._ui.listOrder.cells) cell.updateT();
  }

  private _told(log: stSyncTakeawayLog): void {
    this._log = log;
    this._changed();
  }

  private _changed(): void {
    this.renderPanel();
    // Called once more on its own, because renderPanel returns early while the panel is closed or
    // rolling.
    this.checkTip();
  }

  private _claimed(code: number, { items }: OperResult): void {
    if (code === 0 && items.length) ItemGetPanel.showPanel(ItemTool.srv2Client(items));
  }
}
