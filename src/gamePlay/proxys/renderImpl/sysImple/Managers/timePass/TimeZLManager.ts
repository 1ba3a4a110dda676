import type { PointerInput } from '#engine';
import type { PassRow } from '#game';
import {
  ActFrameManager,
  ActivitySubTpl,
  ActivityType,
  BitTools,
  BtnID,
  CoinIcon,
  IntroPanel,
  ItemTpl,
  MessageBox,
  MyLogicData,
  passRows,
  RDBinder,
  RDType,
  RewardBuy,
  RewardTpl,
  RewardType,
  SendMsgTools,
  StrTools,
  TimerCountMode,
  TimerServer,
  TplTable,
  WealthType,
} from '#game';
import type {
  pbPassTaskSync,
  pbWarHornfos,
  pbWarHornInfo,
  stLeftRedDot,
  stNoticeOAInitInfo,
  stQueryDetailOAInfo_RET,
} from '#netData';
import { zhanling3UI } from '#views';
import { PassTasks } from './PassTasks';

/** The event's entry where points are sold. */
const POINTS = 28;
const [REWARDS, DAILY] = [0, 1];
const [LATE, BUY_POINTS, TOO_DEAR, NOTHING] = [1087, 1383, 382, 1535];
const RULES = 1052;
/** Days before the end from which a purchase asks again. */
const LAST_DAYS = 5;
/** The way to all passes. */
const PASSES = 315;

/** A pass that runs for some weeks: tasks of the day and the week earn its points. */
export class TimeZLManager extends ActFrameManager<zhanling3UI> {
  private readonly _tasks = new PassTasks(() => RewardType.getMainId(this.type));
  private _rwdSum: pbWarHornInfo | null = null;
  private _subActTpl: ActivitySubTpl | null = null;
  /** Tasks that were claimed by themselves, once while the game runs. */
  private readonly _gotTask = new Set<string>();
  private _entry = 0;
  private _isRunning = false;
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zhanling3UI, null, null, false);
    this._ticker.timerListener = (rest) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(rest);
    };
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '13.39': this._passTold,
      '13.52': this.refreshTask,
      '13.53': this._taskGoesOn,
      '28.22': this._detailed,
      updateBagWealth: ({ type }) => Number(type) === this.wealthType && this._scored(),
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
    return this._rwdSum?.npay ?? false;
  }
  freeRwdGot(order: number): boolean {
    return BitTools.getBitBoolean(Number(this._rwdSum?.nawardfreelog ?? 0), order);
  }
  payRwdGot(order: number): boolean {
    return BitTools.getBitBoolean(Number(this._rwdSum?.nawardlog ?? 0), order);
  }
  taskGot(group: number, taskID: number): boolean {
    return this._tasks.got(group, taskID);
  }
  getRwdTipType(order: number): number {
    return RDType.genType(this.type, order, 2);
  }
  getTipType(group: number, taskID: number): number {
    return RDType.genType(this.type, taskID, 3 + group);
  }

  /** The last row with something open stands out. */
  get rows(): readonly PassRow[] {
    const tpls = this._rwdSum ? (RewardTpl.roundsOf(this.type).get(this._rwdSum.step) ?? []) : [];
    const rows = passRows(tpls, this._rwdSum, RewardType.getScore(this.type), this.isPayRwdAv);
    const special = rows.findLastIndex(isOpenRow);
    return rows.map((row, i) => ({ ...row, spe: i === special }));
  }

  // --- What the server tells
  /** Asks how it stands. */
  sendActNotice(): void {
    this.ask();
  }

  protected override updateActState(body: stNoticeOAInitInfo): void {
    this._isRunning = body.infos.some(({ mainid }) => mainid === this.actType);
    super.updateActState(body);
    this.sortAndTip();
  }

  protected override updateSubActState(body: stLeftRedDot): void {
    super.updateSubActState(body);
    const subid = this.getSubID(this.actType, POINTS);
    if (subid < 0) return;
    this._entry = subid;
    this.sendRpcNotice('28.21', { mainid: this.actType, subid });
  }

  private _detailed({ begintime, duretime, mainid, subid, thecode }: stQueryDetailOAInfo_RET): void {
    if (!this.isOpen || thecode !== 0 || mainid !== this.actType || subid !== this._entry) return;
    this._subActTpl = TplTable.getTbl(ActivitySubTpl).getFirstTplInfo({ mainID: subid });
    this._ticker.startCount(Math.max(0, 1000 * (begintime + 86_400 * duretime - MyLogicData.data.srvSysSec)));
    this._renderPoints();
  }

  private _passTold({ info }: pbWarHornfos): void {
    this._rwdSum = info.find(({ type }) => type === this.type) ?? null;
    this._scored();
  }

  refreshTask(body: pbPassTaskSync): void {
    this._tasks.set(this.groupsOf(body));
    this.sortAndTip(true);
    this._renderTasks();
  }

  private _taskGoesOn(body: pbPassTaskSync): void {
    this._tasks.update(this.groupsOf(body));
    this.sortAndTip();
    this._renderTasks();
  }

  private _scored(): void {
    this.sortAndTip();
    if (this.isOpen) this._render();
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabContentType.on('select', this, () => this.contentTypeChange());
    RDBinder.bindRD(_ui.imgTipRwd, this.rwdTipType);
    RDBinder.bindRD(_ui.imgTipDaily, this.tipDailyType);
    RDBinder.bindRD(_ui.imgTipWeekly, this.tipWeekType);
  }

  protected override afterOpen(): void {
    this.ask();
    this._render();
    this.contentTypeChange();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._ticker.stopCount();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    if (name === 'btnActive') this._buy();
    else if (name === 'btnBuyPoints') this._buyPoints();
    else if (name === 'btnTen') this.reqAll();
    else if (name === 'btnIntro') IntroPanel.getMe().showIntro(RULES);
  }

  /** The rewards, or the tasks of the day or the week. */
  contentTypeChange(): void {
    const { boxLadder, listTask, tabContentType } = this._ui;
    const isLadder = tabContentType.selectedIndex === REWARDS;
    boxLadder.visible = isLadder;
    listTask.visible = !isLadder;
    if (isLadder) this.scrollList();
    else this._renderTasks();
  }

  scrollList(): void {
    const { rows } = this;
    const open = rows.findLastIndex(isOpenRow);
    const next = rows.findIndex(({ canGet }) => !canGet);
    this._ui.listRwd.scrollTo(open >= 0 ? Math.max(0, open - 1) : next >= 0 ? next : rows.length - 1);
  }

  private _render(): void {
    const { _ui, rows } = this;
    _ui.boxPass.dataSource = rows;
    _ui.listRwd.array = rows;
    _ui.btnTen.gray = !rows.some(isClaimableRow);
    RewardType.setBuyBtn(_ui.btnActive, this.type, null, rows[0]?.tpl.rechargeid);
    this._renderPoints();
  }

  private _renderPoints(): void {
    const { btnBuyPoints, imgPoint } = this._ui;
    const item = this._pointItem;
    btnBuyPoints.visible = imgPoint.visible = !!item;
    if (item) imgPoint.getComponent(CoinIcon)!.itemID = item.dwBaseId;
  }

  private _renderTasks(): void {
    if (!this.isOpen || this._ui.tabContentType.selectedIndex === REWARDS) return;
    this._ui.listTask.array = this._tasks.of(this._ui.tabContentType.selectedIndex);
  }

  private get _pointItem(): { readonly dwBaseId: number; readonly dwCount: number } | null {
    const [dwBaseId = 0, dwCount = 0] = this._subActTpl?.rwd0.split('_').map(Number) ?? [];
    return dwBaseId ? { dwBaseId, dwCount } : null;
  }

  /** In the last days it asks again. */
  private _buy(): void {
    const [first] = this.rows;
    if (!first || first.pay) return;
    const rest = (this._rwdSum?.ntime ?? 0) - MyLogicData.data.srvSysSec;
    const isLate = rest > 0 && rest < LAST_DAYS * 86_400;
    RewardBuy.getMe().showMe(first.tpl, isLate ? StrTools.getLocalText(LATE) : '');
  }

  private _buyPoints(): void {
    const { _pointItem: item, _subActTpl: offer } = this;
    if (!item || !offer) return;
    const name = ItemTpl.queryByID(item.dwBaseId)?.name ?? '';
    MessageBox.showMsg(StrTools.getLocalText(BUY_POINTS, [offer.param1, item.dwCount, name]), () => {
      if (MyLogicData.MyYB < offer.param1) SendMsgTools.messageLocalText(TOO_DEAR);
      else this.sendRpcNotice('28.12', { mainid: offer.mainID, subid: offer.subID });
    });
  }

  /** Claims all that can be claimed. */
  reqAll(): void {
    const order = this.rows.filter(isClaimableRow).map(({ tpl }) => tpl.order);
    if (order.length) this.sendRpcNotice('13.62', { type: this.type, order });
    else SendMsgTools.messageLocalText(NOTHING);
  }

  // --- Red dots
  /** With `autoReqRwd`, tasks that are done claim their points by themselves. */
  sortAndTip(autoReqRwd = false): void {
    const { actIsOpen } = this;
    let hasReward = false;
    for (const row of this.rows) {
      const isOn = isClaimableRow(row);
      RDBinder.sendTip(this, this.getRwdTipType(row.tpl.order), isOn);
      hasReward ||= isOn;
    }
    const lit = new Set<number>();
    for (const group of this._tasks.types)
      for (const { hasGot, isDone, tpl } of this._tasks.of(group)) {
        const isOn = isDone && !hasGot;
        RDBinder.sendTip(this, this.getTipType(group, tpl.taskID), isOn);
        if (!isOn) continue;
        lit.add(group);
        const key = `${group}_${tpl.taskID}`;
        if (!actIsOpen || !autoReqRwd || this._gotTask.has(key)) continue;
        this._gotTask.add(key);
        this.sendRpcNotice('13.51', { type: group, order: tpl.taskID, fromType: tpl.mainid });
      }
    const weekly = [...lit].some((group) => group !== DAILY);
    const any = actIsOpen && (hasReward || lit.size > 0);
    RDBinder.sendTip(this, this.rwdTipType, actIsOpen && hasReward);
    RDBinder.sendTip(this, this.tipDailyType, actIsOpen && lit.has(DAILY));
    RDBinder.sendTip(this, this.tipWeekType, actIsOpen && weekly);
    RDBinder.sendTip(this, this.tipEntrance, any);
    RDBinder.sendTip(this, PASSES, any);
  }

  /** The entry in the city; the dots follow from the pass itself. */
  override checkTip(): void {
    super.checkTip();
    this.sortAndTip();
  }
}

/** Something is left of a row that the score reaches. */
const isOpenRow = ({ canGet, freeGot, pay, rmbGot }: PassRow): boolean => canGet && (!freeGot || (pay && !rmbGot));
const isClaimableRow = (row: PassRow): boolean =>
  row.canGet && ((row.pay && !row.rmbGot) || (row.tpl.free.length > 0 && !row.freeGot));
