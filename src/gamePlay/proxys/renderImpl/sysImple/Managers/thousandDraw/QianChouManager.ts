/*
 * Runs the draws page from the state that the server last sent: it fills the slots, counts down,
 * and sends what the player chooses as 28.240. The new state comes back as 28.241 and the result
 * code as 28.242; a draw is played once both are there, in whichever order they came. When the
 * card animation closes, draws that found no free slot open the replace window. Nothing is changed
 * locally ahead of the server, so the getters all read the last synced state and fall back to
 * defaults before the first one.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { CardTpl } from '#game';
import {
  ActivityImpl,
  ActivitySubTpl,
  CoinTpl,
  CoinType,
  GamePlayTpl,
  IntroPanel,
  MessageBox,
  MyLogicData,
  packsLeft,
  RmbTpl,
  SendMsgTools,
  StrTools,
  SummonProTpl,
  SummonType,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  tellShort,
  WealthType,
} from '#game';
import type { MainIconStatus, pbQianChouInfo, pbQianChouOperateRet, pbQianChouResult } from '#netData';
import { qianchouzixuanUI } from '#views';
import { QianChouBuy } from './QianChouBuy';
import type { KeptDraws } from './QianChouCell';
import type { QianChouFrame } from './QianChouFrame';
import { QianChouOperate } from './QianChouOperate';
import { QianChouSummonRetPanel } from './QianChouSummonRetPanel';
import { QianChouTiHuan } from './QianChouTiHuan';
import { bestOf } from './tenDraws';

const { LOTTERY, RECEIVE, RESET } = QianChouOperate;
const SLOTS = [0, 1, 2, 3];
const TASKS = 195;
const PRICE = 67206001; // 递出一叠千帖要用的千帖分
/**
 * Slots count from 0, so receive has to be compared with this value; a plain truth test would take
 * slot 0 for none.
 */
const NOBODY = -1;
/** The pool of the bell that answers. */
const BELL = 3;
const SURE = '每一叠里至少有一位灵品以上的英雄';
const ONLY_ONE = 1182; // 只能选择&0&组结果，其余&1&组作废，确定领取吗？
const ONE_MORE = 67206005; // 领走这组之后，千帖匣还能让你再选一次。确定领取吗？
const BEGIN = 1190; // 递出一叠
const REPLACED = 1641; // 替换完成
const GIFT_LEFT = 67206001; // 礼包还剩
const EVENT_LEFT = 67206002; // 活动还剩
const ENOUGH_FOR = 67206003; // 千帖分够递&0&叠
const GIFT_WORDS = 1510; // 除了里面的东西，还能再选一次：四组里再领一组（领过的那组也行），或者清空重抽。
const RESET_ASKED = 67206004; // 清空四组，从头抽起？现在这四组不再能领，千帖匣给的这次机会也就用掉了。
const RULES = 67206001; // 1. 每次递出一叠千帖，钟声一口气答十次。前四叠依次填满四组。 2. 之后再递，…

/** Four slots for ten draws each. Further draws may take the place of one; in the end the player keeps a single slot. */
export class QianChouManager extends ActivityImpl<qianchouzixuanUI> {
  declare readonly Master: QianChouFrame;
  /** How the window stands in the server's list of events. */
  actStateInfo: MainIconStatus | null = null;
  /**
   * Null until the first sync. It is replaced whole with each one, never patched.
   */
  private _backInfoData: pbQianChouInfo | null = null;
  /** The last ten that came, and whether they are those that the player has asked for: either is told first. */
  private _drawn: pbQianChouResult | null = null;
  private _isDrawn = false;
  private readonly _downTimeServer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(type: number, subType: number, master: QianChouFrame) {
    super(type, subType, master, qianchouzixuanUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.4': ({ infos }) => {
        // Becomes null again when a later list no longer has this event.
        this.actStateInfo = infos.find(({ mainid }) => mainid === this.MAIN_TYPE) ?? null;
      },
      '28.20': () => timer.callLater(this, this.checkTip),
      '28.241': this.syncData,
      '28.242': this.updateSyncData,
      updateBagWealth: this._pointsChanged,
    });
  }

  // --- How it stands
  /** Slots that are filled. */
  getChouKaCount(): number {
    return this._backInfoData?.infos.length ?? 0;
  }
  getBackInfoByIndex(index: number): pbQianChouResult | null {
    return this._backInfoData?.infos[index] ?? null;
  }
  /** The slot that the player has kept, or -1. */
  get receive(): number {
    // Reads -1 before the first sync too, so code that must tell "nothing kept" from "nothing
    // known" also has to test _backInfoData.
    return this._backInfoData?.receive ?? NOBODY;
  }
  /** A gift is paid for that gives another choice. */
  get isBuyGift(): boolean {
    return this._backInfoData?.buygift ?? false;
  }
  /** The player may keep one of them now. */
  get dataTip(): boolean {
    // Four slots with none kept give true. With slot 2 kept it is true only if the gift is bought,
    // and with three slots filled it is false whatever else holds.
    return this.getChouKaCount() === SLOTS.length && (this.receive === NOBODY || this.isBuyGift);
  }
  get resNum(): number {
    return CoinType.getCoinNum(WealthType.QIANCHOUZIXUAN);
  }
  get needResNum(): number {
    return GamePlayTpl.queryValueByID(PRICE);
  }
  get resName(): string {
    return CoinTpl.queryByID(WealthType.QIANCHOUZIXUAN)?.name ?? '';
  }
  getDataCardInfoByItems(result: pbQianChouResult | null): CardTpl | null {
    return result && bestOf(result);
  }
  private get _selectInfo(): pbQianChouResult | null {
    return this._backInfoData?.newinfo ?? null;
  }

  /**
   * This dot is about keeping a slot. That another ten can be paid for is told by _canDraw.
   */
  get operateTip(): boolean {
    return !!this._backInfoData && this.dataTip;
  }
  private get _canDraw(): boolean {
    // The first test matters because receive reads as -1 without data; the dot would otherwise
    // light before the state is known.
    return !!this._backInfoData && this.receive === NOBODY && this.resNum >= this.needResNum;
  }
  get taskTip(): boolean {
    return this.Master.getSubTip(this.MAIN_TYPE, TASKS);
  }

  getDataByIndex(index: number): KeptDraws {
    const backInfo = this.getBackInfoByIndex(index);
    // Once it is over, all four buttons read as claimed, while isGot marks just the slot that was
    // kept.
    const isOver = this.receive !== NOBODY && !this.isBuyGift;
    return {
      index,
      backInfo,
      card: this.getDataCardInfoByItems(backInfo),
      btnStr: StrTools.getLocalText(isOver ? Texts.CLAIMED : Texts.CLAIM),
      isGot: index === this.receive,
      canTake: this.dataTip,
      isOver,
    };
  }

  // --- What the server tells
  syncData(body: pbQianChouInfo): void {
    // Both are read from the old state and so must come before _backInfoData is replaced;
    // afterwards there is nothing left to compare with.
    const waited = this._selectInfo;
    const filled = this.getChouKaCount();
    // With two slots filled before, infos[2] is the ten that has just come; with all four filled,
    // new draws arrive in newinfo instead. If neither is there, as after a replacement or a reset,
    // the earlier value stays. The first sync merely loads old state, so it counts as no draw.
    if (this._backInfoData) this._drawn = body.newinfo ?? body.infos[filled] ?? this._drawn;
    this._backInfoData = body;
    // Waiting draws that are gone while the replace window is open are taken to have found their
    // slot.
    if (waited && !body.newinfo && QianChouTiHuan.getMe().isOpen) {
      QianChouTiHuan.getMe().closeMe();
      SendMsgTools.messageLocalText(REPLACED);
    }
    if (this.isOpen) this.initView();
    this.checkTip();
    this._reveal();
  }

  updateSyncData({ operate, thecode }: pbQianChouOperateRet): void {
    SendMsgTools.msgByOper('28.242', thecode);
    // A code of 0 means success. A failed draw clears the flag, so nothing is played for it; the
    // other operations leave the flag alone.
    if (operate === LOTTERY) this._isDrawn = !thecode;
    this._reveal();
  }

  /**
   * Called after the state and after the result, and does nothing until both halves are there.
   */
  private _reveal(): void {
    const { _drawn: drawn } = this;
    if (!drawn || !this._isDrawn) return;
    // Both are cleared even when the page is closed, so one draw is played at most once and
    // doesn't turn up on a later opening.
    this._drawn = null;
    this._isDrawn = false;
    if (this.isOpen) this.openCardAniPanel(drawn);
  }

  private _pointsChanged(): void {
    if (this.isOpen) this._ui.lastCountNum.text = `${this.resNum}`;
    this.checkTip();
  }

  /** What claimed tasks have made possible. */
  getSpecialStr(_mainid: number, _subid: number): string {
    // At a price of 10, 35 points give 3 draws. 9 points give 0, and with it an empty text.
    const draws = Math.floor(this.resNum / this.needResNum);
    return draws ? StrTools.getLocalText(ENOUGH_FOR, [draws]) : '';
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnOdds.odds = () => ({ chances: SummonProTpl.chancesOf(BELL), sure: SURE });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.initView();
    // It was drawn before the page was loaded anew.
    if (this._selectInfo) this._openTiHuan();
  }

  protected override afterClose(): void {
    // The countdown writes into a label of this page, so it ends with the page.
    this._downTimeServer.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    // The last four branches all belong to operateBtn and their order counts: waiting draws have
    // to be settled first, then it draws while nothing is kept, then it resets if the gift is
    // bought, and otherwise it offers the gift.
    if (target === _ui.goalBtn) this.Master.jumpToBottomView(this.MAIN_TYPE, TASKS);
    else if (target === _ui.btnGiftName) this.openBuyGift();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target !== _ui.operateBtn) return;
    // Ten more would take the place of those that wait.
    else if (this._selectInfo) this._openTiHuan();
    else if (this.receive === NOBODY) this.openChouKa();
    else if (this.isBuyGift) this._askReset();
    else this.openBuyGift();
  }

  /** The gift gives one more choice: all slots anew, or another one of the four. */
  private _askReset(): void {
    MessageBox.showMsg(StrTools.getLocalText(RESET_ASKED), () => this.sendRpcNotice('28.240', { operate: RESET }));
  }

  protected override renderPanel(): void {
    this.initView();
  }

  initView(): void {
    const { _ui } = this;
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2, _ui.box3].entries()) box.dataSource = this.getDataByIndex(i);
    _ui.lastCountNum.text = `${this.resNum}`;
    _ui.operateBtn.label = StrTools.getLocalText(this.receive === NOBODY ? BEGIN : Texts.RESET, ['']);
    // With a slot kept, no gift bought and its sale over, the button has nothing left to do.
    _ui.operateBtn.disabled = this.receive !== NOBODY && !this.isBuyGift && this.buyGiftDownTime === 0;
    _ui.priceBox.visible = this.receive === NOBODY;
    _ui.priceNum.text = `${this.needResNum}`;
    this._countDown();
  }

  /** Ms for which the gift is still for sale, once a slot was kept. */
  get buyGiftDownTime(): number {
    // The server's time is in seconds, the result in ms: an end at 1000 with the clock at 940
    // gives 60000. It is 0 once the gift is bought or the end has passed.
    return this.isBuyGift ? 0 : Math.max(0, 1000 * ((this._backInfoData?.time ?? 0) - MyLogicData.data.srvSysSec));
  }

  /** Until the gift goes, else until the event ends: on its last day, or for those who still have a choice. */
  private _countDown(): void {
    const { timeBox, timeLabel, timeNum } = this._ui;
    const event = this.restTime;
    const gift = this.buyGiftDownTime;
    const isGift = gift > 0 && gift < event;
    // A gift with one hour left goes before an event with three days left. Without a gift on sale,
    // an event with 30 hours left gives 0 and hides the box, while one with 20 hours left is
    // counted down; with the gift bought the event is counted whatever is left.
    const rest = isGift ? gift : this.isBuyGift || event < TimerServer.oneDay ? event : 0;
    timeBox.visible = this.getChouKaCount() > 0 && rest > 0;
    timeLabel.text = StrTools.getLocalText(isGift ? GIFT_LEFT : EVENT_LEFT);
    this._downTimeServer.timerListener = (ms, text) => {
      timeNum.text = ms > TimerServer.oneDay ? TimerServer.getDownStrBySec(ms) : text;
    };
    // Each redraw starts the count again from the fresh rest; a hidden box needs none.
    if (timeBox.visible) this._downTimeServer.startCount(rest);
    else this._downTimeServer.stopCount();
  }

  // --- What the player does
  /** Draws ten more. */
  openChouKa(): void {
    // The replace window draws through here as well, so this check covers both buttons. Too few
    // points send no request.
    if (this.resNum < this.needResNum) tellShort(WealthType.QIANCHOUZIXUAN);
    else {
      // A sync for another reason, such as a bought gift, may have put the waiting ten here again.
      // Without this the answer to the new draw could play those old ones.
      this._drawn = null;
      this.sendRpcNotice('28.240', { operate: LOTTERY });
    }
  }

  openCardAniPanel({ errItems, item, operItems }: pbQianChouResult): void {
    const type = SummonType.QIANCHOUZIXUAN;
    SysRef.summonManager.againInfo = { type };
    // errItems takes the place of item when it has entries; operItems goes along either way.
    const result = { errItems: errItems.length ? errItems : item, operItems };
    const closed = { type, closeFun: this._revealed, closeObj: this };
    SysRef.cardAniPanel.showPanel(result, { close: closed });
  }

  private _revealed(): void {
    // Draws that went into a free slot leave nothing waiting, so the replace window follows only
    // when all four were full.
    if (this.isOpen && this._selectInfo) this._openTiHuan();
  }

  private _openTiHuan(): void {
    const panel = QianChouTiHuan.getMe();
    // Drawing on leaves the four slots as they are, so an open window needs nothing but the new
    // ten.
    if (panel.isOpen) panel.freshMe(this._selectInfo);
    else
      panel.showMe(
        this._selectInfo,
        SLOTS.map((index) => this.getDataByIndex(index)),
      );
  }

  /** Shows ten draws, to look at them or to keep them. */
  openShiLian(result: pbQianChouResult, isChaKan: boolean, index = 0): void {
    const keep = (): void => this.sendRpcNotice('28.240', { operate: RECEIVE, pos: index });
    const ask = (): void => {
      // Worked out when the player taps, not when the panel opens, so a gift bought in between
      // counts. The other text is given 1 and 3: one slot is kept, three are lost.
      const hasMore = this.isBuyGift && this.receive === NOBODY;
      const last = StrTools.getLocalText(ONLY_ONE, [1, SLOTS.length - 1]);
      MessageBox.showMsg(hasMore ? StrTools.getLocalText(ONE_MORE) : last, keep);
    };
    QianChouSummonRetPanel.getMe().showResult(result, isChaKan ? null : ask);
  }

  openBuyGift(): void {
    // The pack's id stands as text in desc of the first row. Without a row it becomes 0.
    const [row] = ActivitySubTpl.queryByMainID(this._subid);
    const id = Number(row?.desc ?? 0);
    const pack = RmbTpl.queryByID(id);
    // Before a slot is kept, the stock alone decides. Afterwards the sale must also still be
    // running.
    const isLeft = !!pack && packsLeft(pack) > 0 && (this.receive === NOBODY || this.buyGiftDownTime > 0);
    QianChouBuy.getMe().showMe(pack?.rwd ?? [], id, StrTools.formatHTMLById(GIFT_WORDS), isLeft);
  }

  protected override checkTip(): void {
    if (this.isOpen) {
      this._ui.goalTip.visible = this.taskTip;
      this._ui.operateTip.visible = this._canDraw;
    }
    // Told even while the page is closed, since the frame's dots show outside it; the page's own
    // dots above need an open page.
    this.Master.updateSubActTipByManager(this.MAIN_TYPE, this.SUB_TYPE, this.operateTip || this.taskTip, this._canDraw);
  }
}
