/*
 * Runs a timed pass as an event panel. Rows, tasks and their red dots are left to a TaskPassDesk,
 * while the running state, the countdown and the sale of points are kept here. The handlers in
 * initManager pass news of rewards and tasks on to the desk. The sale goes step by step:
 * updateSubActState finds the entry, _query asks for its details, and _detailed takes the answer
 * if it still fits that entry.
 */
import type { PointerInput } from '#engine';
import type { PassRow } from '#game';
import {
  ActFrameManager,
  ActivitySubTpl,
  ActivityType,
  askToPay,
  BtnID,
  CoinIcon,
  IntroPanel,
  ItemTpl,
  lateWarning,
  MyLogicData,
  RDBinder,
  RDType,
  RewardBuy,
  RewardType,
  StrTools,
  TaskPassDesk,
  TimerCountMode,
  TimerServer,
  TplTable,
  WealthType,
} from '#game';
import type { pbPassTaskSync, stLeftRedDot, stNoticeOAInitInfo, stQueryDetailOAInfo_RET } from '#netData';
import { zhanling3UI } from '#views';

/** The event's entry where points are sold. */
const POINTS = 28;
const BUY_POINTS = 1383; // 是否花费&0&鸣玉购买&1&&2&？
const RULES = 1052; // 1. 完成任务获得积分，积分到了就能领取奖励。 2. 每一级都有免费奖励，激活后…
/** The way to all passes. */
const PASSES = 315;
/** What "13.61" answers when more points would bring nothing. */
const FULL = 3;

/** A pass that runs for some weeks: tasks of the day and the week earn its points. */
export class TimeZLManager extends ActFrameManager<zhanling3UI> {
  /**
   * The type and the three dots are read once, while this field is initialised, so a subclass must
   * supply them through getters. The functions are called later and see the state of that moment.
   */
  private readonly _desk = new TaskPassDesk({
    type: this.type,
    dots: [this.rwdTipType, this.tipDailyType, this.tipWeekType],
    view: () => (this.isOpen ? this._ui : null),
    isRunning: () => this.actIsOpen,
    // The type keeps equal task ids apart: task 7 is 1_7 for type 1 and 2_7 for type 2.
    getTaskKey: ({ taskID, type }) => `${type}_${taskID}`,
    told: (waits) => {
      RDBinder.sendTip(this, this.tipEntrance, waits);
      RDBinder.sendTip(this, PASSES, waits);
    },
  });
  private _subActTpl: ActivitySubTpl | null = null;
  private _entry = 0;
  /** Purchases of points that are left. */
  private _left = 0;
  private _isRunning = false;
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zhanling3UI);
    this._ticker.timerListener = (rest) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(rest);
    };
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '13.39': (passes) => this._desk.updataRewardInfo(passes),
      '13.52': this.refreshTask,
      '13.53': (body) => this._desk.updateSingleTask(this.groupsOf(body)),
      '28.12': ({ mainid }) => this.isOpen && mainid === this._entry && this._query(),
      '28.22': this._detailed,
      // Points are kept as wealth, so a new balance can make rows claimable and the desk has to
      // work them out again.
      updateBagWealth: ({ type }) => Number(type) === this.wealthType && this._desk.scored(),
    });
  }

  // --- What the second pass has of its own
  get actType(): number {
    return ActivityType.TIME_ZL;
  }
  get type(): number {
    return RewardType.LIMIT;
  }
  get ButtonID(): number {
    return BtnID.TIME_ZL;
  }
  get wealthType(): number {
    return WealthType.TIME_ZL_POINT;
  }
  get tipEntrance(): number {
    return RDType.TIME_ZL;
  }
  get rwdTipType(): number {
    return RDType.TIME_ZL_RWD;
  }
  get tipDailyType(): number {
    return RDType.TIME_ZL_DAILY;
  }
  get tipWeekType(): number {
    return RDType.TIME_ZL_WEEKLY;
  }
  /**
   * One message carries the groups of both passes; this picks those of this one, for the full set
   * and for single updates alike.
   */
  protected groupsOf({ info }: pbPassTaskSync): pbPassTaskSync['info'] {
    return info;
  }

  get MainID(): readonly number[] {
    return [this.actType];
  }
  get RdType(): number {
    return this.tipEntrance;
  }

  // --- How the player stands
  override get actIsOpen(): boolean {
    return this._isRunning;
  }
  get isPayRwdAv(): boolean {
    return this._desk.isPayRwdAv;
  }
  freeRwdGot(order: number): boolean {
    return this._desk.freeRwdGot(order);
  }
  payRwdGot(order: number): boolean {
    return this._desk.payRwdGot(order);
  }
  getTipType(group: number, taskID: number): number {
    return this._desk.getTipType(group, taskID);
  }
  get rows(): readonly PassRow[] {
    return this._desk.rows;
  }

  // --- What the server tells
  /** Asks how it stands. */
  sendActNotice(): void {
    this.ask();
  }

  protected override updateActState(body: stNoticeOAInitInfo): void {
    // Must come before sortAndTip, which reads it through isRunning; otherwise the dots would
    // follow the former state.
    this._isRunning = body.infos.some(({ mainid }) => mainid === this.actType);
    super.updateActState(body);
    this._desk.sortAndTip();
  }

  protected override updateSubActState(body: stLeftRedDot): void {
    super.updateSubActState(body);
    if (body.mainid !== this.actType) return;
    const subid = this.getSubID(this.actType, POINTS);
    // Without such an entry the former one is kept and nothing is asked.
    if (subid < 0) return;
    this._entry = subid;
    if (this.isOpen) this._query();
  }

  private _query(): void {
    this.sendRpcNotice('28.21', { mainid: this.actType, subid: this._entry });
  }

  private _detailed({ begintime, duretime, infos, mainid, subid, thecode }: stQueryDetailOAInfo_RET): void {
    // An answer may come after the panel was closed or for another entry, and failed ones carry a
    // code other than 0; all of these are dropped.
    if (!this.isOpen || thecode !== 0 || mainid !== this.actType || subid !== this._entry) return;
    this._subActTpl = TplTable.getTbl(ActivitySubTpl).getFirstTplInfo({ mainID: subid });
    // With a limit of 5 and 2 bought, 3 are left. Without a template the limit counts as 0, so
    // nothing is left to buy.
    this._left = (this._subActTpl?.limitCnt ?? 0) - (infos[0]?.nAwardedTime ?? 0);
    // The duration is in days and the clock in seconds: 7 days, begun 6 days ago, leave 86,400
    // seconds, passed on as 86,400,000 milliseconds. A time already past counts as 0.
    this._ticker.startCount(Math.max(0, 1000 * (begintime + 86_400 * duretime - MyLogicData.data.srvSysSec)));
    this._renderPoints();
  }

  /**
   * Only this full set makes the desk claim finished tasks by itself, and only while the pass
   * runs. If it arrives before _isRunning is true, they wait for the next full set.
   */
  refreshTask(body: pbPassTaskSync): void {
    this._desk.refreshTask(this.groupsOf(body));
  }

  // --- The panel
  protected override initPanel(): void {
    this._desk.bind(this._ui);
  }

  protected override afterOpen(): void {
    this.ask();
    // Draws what is known already, without waiting for the answer to ask. The rows go in first,
    // because contentTypeChange may scroll the list to one of them.
    this._desk.render();
    this._desk.contentTypeChange();
    this._renderPoints();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._ticker.stopCount();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnActive: () => this._buy(),
      btnBuyPoints: () => this._buyPoints(),
      btnTen: () => this._desk.reqAll(),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
    });
  }

  private _renderPoints(): void {
    const { btnBuyPoints, imgPoint } = this._ui;
    const item = this._pointItem;
    // Until details have come there is no item, so button and icon stay hidden; once there is one,
    // the button is merely disabled when no purchases are left.
    btnBuyPoints.visible = imgPoint.visible = !!item;
    btnBuyPoints.disabled = this._left <= 0;
    if (item) imgPoint.getComponent(CoinIcon).itemID = item.dwBaseId;
  }

  private get _pointItem(): { readonly dwBaseId: number; readonly dwCount: number } | null {
    // The reward is written as id and count: "1001_60" gives item 1001, 60 times. A missing
    // template or an id of 0 gives null.
    const [dwBaseId = 0, dwCount = 0] = this._subActTpl?.rwd0.split('_').map(Number) ?? [];
    return dwBaseId ? { dwBaseId, dwCount } : null;
  }

  /** In the last days it asks again. */
  private _buy(): void {
    const [first] = this.rows;
    if (!first || first.pay) return;
    // Seconds until the round ends; lateWarning is given milliseconds.
    const rest = this._desk.endTime - MyLogicData.data.srvSysSec;
    RewardBuy.getMe().showMe(first.tpl, lateWarning(1000 * rest));
  }

  private _buyPoints(): void {
    // Item and offer are held from the moment of the tap, so the question, the price and the
    // purchase agree even if new details arrive while the player is being asked.
    const { _pointItem: item, _subActTpl: offer } = this;
    if (!item || !offer) return;
    const name = ItemTpl.queryByID(item.dwBaseId)?.name ?? '';
    const question = StrTools.getLocalText(BUY_POINTS, [offer.param1, item.dwCount, name]);
    const buy = (): void => this.sendRpcNotice('28.12', { mainid: offer.mainID, subid: offer.subID });
    const price = { id: WealthType.YB, count: offer.param1 };
    // When more points would bring nothing, the message and its answer code are passed along as
    // well; otherwise the last argument is false.
    askToPay(question, price, buy, this._desk.isFull && ['13.61', FULL]);
  }

  /** The entry in the city; the dots follow from the pass itself. */
  override checkTip(): void {
    super.checkTip();
    this._desk.sortAndTip();
  }
}
