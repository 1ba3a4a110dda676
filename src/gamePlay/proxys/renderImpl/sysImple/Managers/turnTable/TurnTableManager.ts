/*
 * Runs the page of three prize wheels. Requests leave as '2.44' through _ask, and what is drawn
 * comes from the server's messages: '2.42' and '2.43' fill _tableInfo, '2.50' the record, and
 * '2.45' brings the prizes. _result holds those prizes while _spin moves the pointer, and _stop
 * lets them go. _isTurn and _isPlaying keep redraws and new requests away from a running
 * animation, so each must be false again before _render draws the slots. The red dots are worked
 * out from the same data, whether or not the page is open.
 */
import { Ease, Tween, timer } from '#engine';
import type { IconGrid } from '#game';
import {
  CostMessageBox,
  drawCost,
  GamePlayTpl,
  getRecStr,
  HeldResult,
  ItemGetPanel,
  LotteRecTip,
  ManagerBase,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  WealthType,
} from '#game';
import type { pbQueryZhuanPanRet, pbSingleZhuanPanInfoSync, pbZhuanPanInfo, pbZhuanPanLog } from '#netData';
import { zhuanpanUI } from '#views';
import { RulePanel } from './RulePanel';
import { spinSteps } from './spinSteps';
import { TurnTableRwdTpl } from './TurnTableRwdTpl';
import { TurnTableTpl } from './TurnTableTpl';
import { landingSlot, needs, nextBox, WheelAsk } from './wheelRules';

const FUNCTION = 45;
const TYPES = [0, 1, 2] as const;
const POINT_SHOP = 1;
const SHELF = 7;
const PLACING = 777; // 正在转动，请稍候
const FREE = 1395; // 免费刷新
const MANY_AGAIN = 1396; // 再转十次
const VIP = 1397; // 达到VIP&0&开放
const ASK = 1398; // 是否花费&0&鸣玉刷新奖励？
/** Below this level a free refresh lights the dot. */
const TIP_LEV = 383; // 低于这一级时，转轮可免费刷新就有红点
/** The red dot of its tab in the hall. */
const TAB = 1106;
const SLOTS = 8;
const POP = 50;
/**
 * Ms between the starts of two neighbouring slots: the last one starts at 7 * 80 = 560 and stands
 * at 610.
 */
const POP_GAP = 80;
const AFTER_SPIN = 330;
/** The player's own fresh prizes are told when the pointer stands, in seconds. */
const FRESH = 2;
const LIGHT = '#EDEEF0';

/** Three wheels of eight prizes. The server fills and turns them; the pointer shows where they stopped. */
export class TurnTableManager extends ManagerBase<zhuanpanUI> {
  static override readonly FUN_ID = 45;
  /**
   * The last state that the server sent, by wheel type. Only _keep writes here, and it replaces a
   * wheel as a whole.
   */
  private readonly _tableInfo = new Map<number, pbZhuanPanInfo>();
  private _record: readonly pbZhuanPanLog[] = [];
  /**
   * True from _spin to _stop. Meanwhile tabs, turns and refreshes are refused and the slots aren't
   * redrawn.
   */
  private _isTurn = false;
  /**
   * True while new prizes pop in. _render leaves the slots alone until then, and turns and
   * refreshes wait.
   */
  private _isPlaying = false;
  /** A refresh is under way. */
  private _isRefresh = false;
  /** The turn under way is shown by the pointer. */
  private _playAni = false;
  /**
   * Server time in seconds of the last turn asked for. _showRecord compares it with the time of
   * each win.
   */
  private _askedAt = 0;
  /** Until the pointer stands. */
  private readonly _result = new HeldResult();
  private readonly _free = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(zhuanpanUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.42': ({ infos }) => {
        for (const info of infos) this._keep(info);
        this.checkTip();
      },
      '2.43': this._changed,
      '2.45': this._turned,
      '2.50': ({ infos }) => {
        this._record = infos;
      },
      funcConditionInited: this.checkTip,
      itemCmdUpdateBagItem: this.checkTip,
      masterLevelChange: this.checkTip,
    });
    this.followOpen({
      '2.50': this._showRecord,
      itemCmdUpdateBagItem: this._renderCosts,
      masterLevelChange: this._render,
    });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUNCTION);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const { tabTable } = _ui;
    // The last tab that was accepted. A refused choice is set back to it, and a select event for
    // that reset would end at the guard below.
    let shown = 0;
    for (const [i, dot] of [_ui.imgTip0, _ui.imgTip1, _ui.imgTip2].entries()) RDBinder.bindRD(dot, dots()[i]);
    tabTable.on('select', this, (index: number) => {
      if (index < 0 || index === shown) return;
      // The tab is locked during a turn because _type, and with it the wheel, its costs and its
      // record, follows the selected index.
      const may = !this._isTurn && (!needs[index] || SysRef.funcopenManager.panelCanOpen(needs[index]));
      if (may) {
        shown = index;
        // This must come before _render, which skips the slots as long as _isPlaying is true.
        this._landPrizes();
      } else tabTable.selectedIndex = shown;
      this._render();
    });
    _ui.btn1.on('click', this, () => this.checkReqTurn(true));
    _ui.btn15.on('click', this, () => this.checkReqTurn(false));
    _ui.btnRefresh.on('click', this, this.checkRefresh);
    _ui.btnShop.on('click', this, () => SysRef.shopManager.openByType(POINT_SHOP, SHELF));
    _ui.btnRecord.on('click', this, () =>
      RulePanel.getMe().showPanel(
        this._type,
        this._wheel.items.some(({ limit }) => limit),
      ),
    );
    _ui.labRecord.on('click', this, this._openRecord);
    _ui.icon.clickFunc(() => {
      // A claim names the box by its parm, not by the bit that marks it as opened.
      const { box } = nextBox(TurnTableRwdTpl.queryByType(this._type), this._wheel);
      if (box) this._ask(WheelAsk.LUCK_BOX, box.parm);
    });
    // At zero the whole refresh corner is drawn again, so the price gives way to the words for a
    // free one.
    this._free.timerListener = (rest, text) => {
      if (rest > 0) _ui.labTime.text = text;
      else this._renderRefresh();
    };
  }

  protected override afterOpen(): void {
    // Closing the page in the middle of a pop-in can leave these set, and _render would then not
    // fill the slots.
    this._isPlaying = this._isRefresh = false;
    this._render();
    this.onceClosed(() => {
      this._free.stopCount();
      // What was won is shown all the same.
      if (this._isTurn) this._stop();
    });
  }

  // --- What is shown
  private get _type(): number {
    // With no tab selected the index is negative, and the first wheel stands in.
    return Math.max(0, this._ui.tabTable.selectedIndex);
  }
  private get _wheel(): pbZhuanPanInfo {
    // Until the server has sent this wheel an empty one takes its place, so the drawing code needs
    // no null checks.
    return this._tableInfo.get(this._type) ?? { items: [], addfreetime: 0, luckpoint: 0, luckboxstate: 0 };
  }
  private get _band(): TurnTableTpl | null {
    // Null once the player's level is above the last row of the table. Then no costs are drawn and
    // checkReqTurn returns at once.
    return TurnTableTpl.queryByLevel(this._type, MyLogicData.getLevel());
  }
  private get _slots(): readonly IconGrid[] {
    const { _ui } = this;
    return [_ui.icon0, _ui.icon1, _ui.icon2, _ui.icon3, _ui.icon4, _ui.icon5, _ui.icon6, _ui.icon7];
  }

  private _render(): void {
    this._renderCosts();
    this._renderRefresh();
    this._renderLuck();
    this._showRecord();
    // The state after a turn can arrive while the pointer still moves. Drawing it now would grey
    // out the prize too early, so _stop renders again.
    if (!this._isTurn && !this._isPlaying) this._showSlots();
  }

  private _renderCosts(): void {
    const { _band, _ui } = this;
    if (!_band) return;
    _ui.boxCost1.setItem(drawCost(_band.src1.dwBaseId, _band.src1.dwCount));
    _ui.boxCost15.setItem(drawCost(_band.src10.dwBaseId, _band.src10.dwCount));
    // The tab's dot leads here. Whoever may not turn many times at once turns them one by one.
    const mayMany = MyLogicData.VipLev >= _band.vip;
    _ui.tipTurns.visible = mayMany && this._hasMany(_band);
    _ui.tipTurn.visible = !mayMany && this._hasMany(_band);
  }

  /** There are tokens for many turns. */
  private _hasMany({ src10 }: TurnTableTpl): boolean {
    return QueryTools.getItemCountByID(src10.dwBaseId) >= src10.dwCount;
  }

  private _renderRefresh(): void {
    const { _ui } = this;
    const rest = this._restToFree;
    _ui.btnRefresh.label = rest > 0 ? `${this._band?.cost ?? 0}` : StrTools.getLocalText(FREE);
    _ui.imgRefresh.visible = rest > 0;
    if (rest > 0) this._free.startCount(rest);
    else this._free.stopCount();
    _ui.labTime.visible = rest > 0;
  }

  /** Ms. */
  private get _restToFree(): number {
    // addfreetime is a moment in server seconds, not a duration. At 1000 with the clock at 940
    // this gives 60000; a moment that has passed, or 0, gives 0.
    return Math.max(0, 1000 * (this._wheel.addfreetime - MyLogicData.data.srvSysSec));
  }

  private _renderLuck(): void {
    const { _ui, _wheel } = this;
    const { box, isReady } = nextBox(TurnTableRwdTpl.queryByType(this._type), _wheel);
    _ui.icon.dataSource = box?.rwd[0] ?? null;
    _ui.icon.isFun = isReady;
    _ui.tipRwd.visible = isReady;
    _ui.labLuck.text = `${_wheel.luckpoint}`;
    _ui.labTarget.text = `/${box?.luck ?? 0}`;
  }

  private _showSlots(): void {
    for (const [i, slot] of this._slots.entries()) {
      // A slot without an item is emptied, and a prize with limit set is greyed.
      const { intemcount = 0, itemid = 0, limit = false } = this._wheel.items[i] ?? {};
      slot.dataSource = itemid ? { dwBaseId: itemid, dwCount: intemcount } : null;
      slot.gray = limit;
    }
  }

  /** New prizes come one after the other. */
  private _popIn(): void {
    // The prizes are set first, because the _render that follows in _changed skips the slots once
    // _isPlaying is true.
    this._showSlots();
    this._isPlaying = true;
    for (const [i, slot] of this._slots.entries()) {
      // Slots that still wait for their delay stay invisible.
      slot.scaleX = slot.scaleY = 0;
      const complete = () => {
        if (i === SLOTS - 1) this._isPlaying = false;
      };
      Tween.to(slot, { scaleX: 1, scaleY: 1 }, POP, { ease: Ease.backOut, delay: i * POP_GAP, complete });
    }
  }

  /** Whoever looks at another wheel sees its prizes at once. */
  private _landPrizes(): void {
    for (const slot of this._slots) {
      Tween.clearAll(slot);
      slot.scaleX = slot.scaleY = 1;
    }
    // The last tween may have been cleared before its complete ran, so the flag has to fall here.
    this._isPlaying = false;
  }

  /** The latest prize. One that the pointer is still on its way to stays a secret. */
  private _showRecord(): void {
    const own = MyLogicData.name;
    // Asked at 1000, an own win timed 998 or later is hidden during the turn, while one of 997
    // still shows. Wins of other players are shown at once.
    const isSecret = ({ name, timelog }: pbZhuanPanLog): boolean =>
      this._isTurn && name === own && this._askedAt - timelog <= FRESH;
    const [last] = this._recordOf(this._type).filter((entry) => !isSecret(entry));
    this._ui.htmlRecord.innerHTML = last ? getRecStr({ ...last, num: 0 }, false, 0, LIGHT, LIGHT) : '';
  }

  private _recordOf(type: number): pbZhuanPanLog[] {
    // Newest first. filter makes a new array, so sorting it leaves _record as it came.
    return this._record.filter(({ zhuanpantype }) => zhuanpantype === type).sort((a, b) => b.timelog - a.timelog);
  }

  private _openRecord(): void {
    // Turned round, the list runs from the oldest win to the newest.
    const all = this._recordOf(this._type)
      .reverse()
      .map((entry) => ({ ...entry, num: 0 }));
    const own = MyLogicData.name;
    LotteRecTip.getMe().open({ self: all.filter(({ name }) => name === own), srv: all });
  }

  // --- What the player asks for
  checkReqTurn(isSingle: boolean, shows = true): void {
    const { _band } = this;
    if (this._isTurn || !_band) return;
    const cost = isSingle ? _band.src1 : _band.src10;
    // Ten turns ask for eight free places, as a wheel has no more than eight different prizes to
    // give.
    const room = isSingle ? 1 : SLOTS;
    if (this._isPlaying) SendMsgTools.messageLocalText(PLACING);
    else if (MyLogicData.isNotEnough([cost], Texts.NOT_ENOUGH_ITEMS)) return;
    else if (!isSingle && MyLogicData.VipLev < _band.vip) SendMsgTools.messageLocalText(VIP, [_band.vip]);
    else if (MyLogicData.data.bag.leftGrid < room) SendMsgTools.messageLocalText(Texts.BAG_FULL);
    else {
      // _turned reads this when the answer comes, so it is set only for a turn that is really
      // asked for.
      this._playAni = shows;
      this._askedAt = MyLogicData.data.srvSysSec;
      // Here 1 means a single turn and 0 means ten. thetype in the answer counts the other way: 0
      // is single.
      this._ask(WheelAsk.TURN, Number(isSingle));
    }
  }

  checkRefresh(): void {
    if (this._isTurn || this._isPlaying) return;
    const refresh = () => {
      this._isRefresh = true;
      this._ask(WheelAsk.REFRESH, num);
    };
    // The price the player agrees to, or 0 for a free refresh. refresh reads it only when called,
    // so it may be declared below.
    const num = this._restToFree > 0 ? (this._band?.cost ?? 0) : 0;
    if (!num) refresh();
    else if (!MyLogicData.isNotEnough([{ id: WealthType.YB, count: num }], true))
      CostMessageBox.getMe().open({ coin: WealthType.YB, num, desc: StrTools.getLocalText(ASK, [num]), fun: refresh });
  }

  private _ask(querytype: number, parm1 = 0): void {
    this.sendRpcNotice('2.44', { querytype, zhuanpantype: this._type, parm1 });
  }

  // --- What the server answers
  private _keep({ zhuanpans, zhuanpantype }: pbSingleZhuanPanInfoSync): void {
    // A message without a wheel leaves the last known state in place.
    if (zhuanpans) this._tableInfo.set(zhuanpantype, zhuanpans);
  }

  private _changed(info: pbSingleZhuanPanInfoSync): void {
    this._keep(info);
    if (this.isOpen && info.zhuanpantype === this._type) {
      // The pop-in comes before _render: it fills the slots itself and sets the flag that keeps
      // _render off them.
      if (this._isRefresh) this._popIn();
      this._render();
    }
    this._isRefresh = false;
    this.checkTip();
  }

  private _turned(answer: pbQueryZhuanPanRet): void {
    const { gotitems, thecode, thetype } = answer;
    SendMsgTools.msgByOper('2.45', thecode);
    // A refusal can also answer a refresh. The flag is dropped so that a later change of the wheel
    // doesn't pop in as if it were new.
    if (thecode !== 0 || !gotitems.length) {
      this._isRefresh = false;
      return;
    }
    const isSingle = thetype === 0;
    // Minus one means no spin: the page is closed, or the turn came from the button that draws
    // again.
    const slot = this.isOpen && this._playAni ? landingSlot(this._wheel.items, gotitems, isSingle) : -1;
    this._result.hold(gotitems, () => this._showGot(answer));
    if (slot < 0) this._result.show();
    else this._spin(slot);
  }

  private _spin(slot: number): void {
    const { imgPoint } = this._ui;
    this._isTurn = true;
    // Slot 0 stands at 45 degrees and slot 7 at 360. From 0 to slot 2 the target is 135, and the
    // steps go to 720, 1035 and 1215, which is 135 again after three full turns.
    const steps = spinSteps(imgPoint.rotation % 360, (360 / SLOTS) * (slot + 1));
    let delay = 0;
    for (const { ms, to } of steps) {
      // All tweens are created at once; the growing delay makes each one start where the one
      // before ends.
      Tween.to(imgPoint, { rotation: to }, ms, { delay });
      delay += ms;
    }
    timer.once(delay + AFTER_SPIN, this, this._stop);
  }

  private _stop(): void {
    const { imgPoint } = this._ui;
    // Closing the page also leads here, before the timer has fired. Without this the prizes would
    // be released a second time.
    timer.clear(this, this._stop);
    Tween.clearAll(imgPoint);
    // Whole degrees below 360 keep small errors of the tween from adding up over many turns.
    imgPoint.rotation = Math.round(imgPoint.rotation) % 360;
    // This falls before the result and the redraw, since both the record and the slots look at it.
    this._isTurn = false;
    this._result.show();
    if (this.isOpen) this._render();
  }

  private _showGot({ gotitems, thetype }: pbQueryZhuanPanRet): void {
    const isSingle = thetype === 0;
    const words = StrTools.getLocalText(isSingle ? Texts.DRAW_AGAIN : MANY_AGAIN);
    // The button to draw again is offered only on the open page, and its turns skip the spin.
    if (this.isOpen)
      ItemGetPanel.getMe().showPanel(gotitems, { callBack: () => this.checkReqTurn(isSingle, false), btnDesc: words });
    else ItemGetPanel.showPanel(gotitems);
  }

  // --- Red dots
  checkTip(): void {
    const { funcopenManager } = SysRef;
    const shown = TYPES.map(
      (type) => funcopenManager.sysAvailable(FUNCTION) && (!needs[type] || funcopenManager.sysAvailable(needs[type])),
    );
    const waits = TYPES.map((type) => shown[type] && this._waits(type));
    const invites = TYPES.map((type) => shown[type] && this._invites(type));
    // False is sent as well, so that a dot goes out when its reason is gone.
    for (const type of TYPES) {
      RDBinder.sendTip(this, dots()[type], waits[type]);
      RDBinder.invite(this, dots()[type], invites[type]);
    }
    RDBinder.sendTip(this, TAB, waits.includes(true));
    RDBinder.invite(this, TAB, invites.includes(true));
  }

  /** A box that is full. */
  private _waits(type: number): boolean {
    const wheel = this._tableInfo.get(type);
    return !!wheel && nextBox(TurnTableRwdTpl.queryByType(type), wheel).isReady;
  }

  /** Tokens for many turns, or other prizes for nothing. */
  private _invites(type: number): boolean {
    const band = TurnTableTpl.queryByLevel(type, MyLogicData.getLevel());
    if (band && this._hasMany(band)) return true;
    // The server sends 0 when a refresh is free. A wheel not yet received gives undefined and so
    // doesn't light the dot.
    const isFree = this._tableInfo.get(type)?.addfreetime === 0;
    return isFree && MyLogicData.getLevel() < GamePlayTpl.queryValueByID(TIP_LEV);
  }
}

/**
 * Read at each call and not when the module loads. The place in the list is the wheel type.
 */
const dots = (): readonly number[] => [RDType.NORMAL_TABLE, RDType.HIGH_TABLE, RDType.RUNE_TABLE];
