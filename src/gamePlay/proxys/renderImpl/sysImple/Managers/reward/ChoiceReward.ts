import type { PointerInput } from '#engine';
import { ColorFilter, timer } from '#engine';
import type { ActivitySubTpl, PassRow } from '#game';
import {
  ActFrameManager,
  ActivityMainTpl,
  ItemTpl,
  isClaimable,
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
  ActivitySubTpl as SubTpl,
  showNext,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  UITools,
  YYBling,
} from '#game';
import type {
  OATaskChange,
  pbSetWarHornStep,
  pbWarHornfos,
  pbWarHornInfo,
  stLeftRedDot,
  stNoticeOAInitInfo,
  stQueryDetailOAInfo_RET,
  stSyncOATaskChange,
} from '#netData';
import { zhanling5UI } from '#views';
import { lateWarning } from './lateWarning';
import { OpRwdChoosePanel } from './OpRwdChoosePanel';
import { TrackTasks } from './TrackTasks';

/** `insideId` of an entry's rows: the one that the track is about, and its tasks. */
const Inside = { TRACK: 1, DAILY: 2, WEEKLY: 3 } as const;
const LADDER = 0;
const WEEKLY_TAB = 2;
const LOCK_FIRST = 2160; // 请先选定并锁定奖励
const IS_LOCKED = 2165; // 奖励已锁定
const ASK_LOCK = 2168; // 锁定后本期无法更换，确定锁定吗？
const CHOOSE = 2175; // 选择奖励
const BUY_POINTS = 2118; // 购买&0&
const FLASH = 100;
const white = new ColorFilter().brightness(100);

/**
 * A reward pass of an activity where the player chooses one of several grades, each with a grand reward of its own.
 * Once the choice is locked, its gifts can be claimed.
 */
export abstract class ChoiceReward extends ActFrameManager<zhanling5UI> {
  /** The kind of pass, and the type of activity. */
  abstract readonly type: number;
  abstract readonly mainType: number;
  /** Red dots of the ladder and of the tasks. */
  abstract readonly tipAwardType: number;
  abstract readonly tipDailyType: number;
  abstract readonly tipWeekType: number;
  readonly ButtonID = RewardType.ButtonID;
  protected readonly tasks = new TrackTasks();
  protected entry: ActivityMainTpl | null = null;
  private _isRunning = false;
  private _state: pbWarHornInfo | null = null;
  private _chosen = 0;
  /** Server seconds. */
  private _endTime = 0;
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zhanling5UI);
    this._ticker.timerListener = (rest) => {
      this._ui.labTime.text = TimerServer.getDownStrBySec2(rest);
    };
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '13.39': this.updateZhanLingInfo,
      '13.65': this._locked,
      '28.22': this._detailed,
      '28.202': this._tasksChanged,
      '2.47': this.sendActNotice,
      '28.29': this._newDay,
      updateBagWealth: ({ type }) => Number(type) === this.wealthType && this.updateWealthView(),
    });
  }

  // --- How the player stands
  get MainID(): readonly number[] {
    return [this.mainType];
  }
  get wealthType(): number {
    return RewardType.getWealthType(this.type);
  }
  override get actIsOpen(): boolean {
    return this._isRunning;
  }
  /** Ms. */
  get lastTime(): number {
    return Math.max(0, 1000 * (this._endTime - MyLogicData.data.srvSysSec));
  }
  get getBackInfoNpay(): boolean {
    return this._state?.npay ?? false;
  }
  get hasLock(): boolean {
    return (this._state?.step ?? 0) > 0;
  }
  /** The chosen one, or 0. */
  get grade(): number {
    return this._state?.step || this._chosen;
  }
  selectGrade(grade: number): void {
    this._chosen = grade;
    this.refresh();
  }
  getCanGet({ con }: RewardTpl): boolean {
    return RewardType.getScore(this.type) >= con;
  }
  getHasGetFree(order: number): boolean {
    return this.rows.some(({ freeGot, tpl }) => tpl.order === order && freeGot);
  }
  getHasGetSuper(order: number): boolean {
    return this.rows.some(({ rmbGot, tpl }) => tpl.order === order && rmbGot);
  }
  getBackTasks({ subID }: ActivitySubTpl): OATaskChange | null {
    return this.tasks.changeOf(subID);
  }

  // --- Rows
  /** Those of the chosen grade, else of the first one on offer. */
  getTpls(): readonly RewardTpl[] {
    const rounds = RewardTpl.roundsOf(this.type);
    if (this.grade) return rounds.get(this.grade) ?? [];
    const group = this.trackTpl?.param4Desc;
    const offered = [...rounds.values()].flat().filter(({ funId }) => funId === this.entry?.mainID);
    const first = offered.find((row) => !group || row.group === group);
    return first ? (rounds.get(first.grade) ?? []) : [];
  }

  protected get rows(): readonly PassRow[] {
    return passRows(this.getTpls(), this._state, RewardType.getScore(this.type), this.getBackInfoNpay);
  }

  private get _claimable(): readonly PassRow[] {
    return this.hasLock ? this.rows.filter(isClaimable) : [];
  }

  /** The entry's own row: the points on sale and the group of grades. */
  protected get trackTpl(): ActivitySubTpl | null {
    return this._subTpls.find(({ insideId }) => insideId === Inside.TRACK) ?? null;
  }

  private get _subTpls(): readonly ActivitySubTpl[] {
    return this.entry ? TplTable.getTbl(SubTpl).getTplInfo(0, { mainID: this.entry.mainID }).list : [];
  }

  /** The points that one purchase gives. */
  protected get pointItem(): { readonly id: number; readonly count: number } | null {
    const [id = 0, count = 0] = this.trackTpl?.rwd0.split('_').map(Number) ?? [];
    return id ? { id, count } : null;
  }

  // --- What the server tells
  /** Asks what runs, and how its tasks stand. */
  sendActNotice(): void {
    this.ask();
  }

  protected override updateActState(body: stNoticeOAInitInfo): void {
    super.updateActState(body);
    const info = body.infos.find(({ mainid }) => mainid === this.mainType);
    this._isRunning = !!info;
    if (info) this._enter(info.subid[0]);
    this.sortAndTip();
  }

  protected override updateSubActState(body: stLeftRedDot): void {
    super.updateSubActState(body);
    const subid = body.mainid === this.mainType ? body.infos.at(-1)?.subid : undefined;
    if (!subid) return;
    this._enter(subid);
    this.sendRpcNotice('28.21', { mainid: this.mainType, subid });
  }

  private _enter(entry: number): void {
    this.entry = TplTable.getTbl(ActivityMainTpl).getTplInfo(entry);
  }

  private _detailed({ begintime, duretime, infos, mainid, subid, thecode }: stQueryDetailOAInfo_RET): void {
    if (thecode !== 0 || mainid !== this.mainType || subid !== this.entry?.mainID) return;
    this.tasks.details = infos;
    this._endTime = begintime + 86_400 * duretime;
    if (!this.trackTpl) return;
    if (this.isOpen) {
      this.tasks.forgetChanges();
      this.checkGrade();
      this.refresh();
    }
    this.sortAndTip();
  }

  /** Each detail may offer other grades than before. */
  protected checkGrade(): void {}

  private _tasksChanged({ mainid, tasks }: stSyncOATaskChange): void {
    if (mainid !== this.entry?.mainID) return;
    this.tasks.change(tasks);
    this.updateWealthView();
  }

  /** Daily tasks have begun anew. */
  private _newDay(): void {
    this.tasks.forgetChanges();
    this.sendActNotice();
  }

  updateZhanLingInfo({ info }: pbWarHornfos): void {
    this._state = info.find(({ type }) => type === this.type) ?? null;
    this.updateWealthView();
  }

  updateWealthView(): void {
    this.refresh();
    this.sortAndTip();
  }

  private _locked({ errcode, step, type }: pbSetWarHornStep): void {
    if (type !== this.type) return;
    SendMsgTools.msgByOper('13.65', errcode);
    if (errcode !== 0 || !this.isOpen) return;
    const { imgOpRwd } = this._ui;
    imgOpRwd.filters = [white];
    timer.once(FLASH, this, () => (imgOpRwd.filters = []));
    if (step) this.selectGrade(step);
  }

  clearData(): void {
    this._state = null;
    this._chosen = this._endTime = 0;
    this.tasks.details = [];
    this.tasks.forgetChanges();
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    this.bindRD();
    YYBling.register(_ui.imgTipSelectCus);
    _ui.tabContentType.on('select', this, () => this.tabChange());
    for (const node of [_ui.imgOpRwd, _ui.imgTipSelectCus]) node.on('click', this, () => this._touchPrize());
    _ui.btnLockBox.on('click', this, this._lock);
  }

  bindRD(): void {
    const { tipAward, tipDaily, tipWeek } = this._ui;
    RDBinder.bindRD(tipAward, this.tipAwardType);
    RDBinder.bindRD(tipDaily, this.tipDailyType);
    RDBinder.bindRD(tipWeek, this.tipWeekType);
  }

  protected override afterOpen(): void {
    this.refresh();
    this.tabChange();
    this.sortAndTip();
  }

  protected override afterClose(): void {
    this._ticker.stopCount();
  }

  refresh(): void {
    if (!this.isOpen) return;
    const { _ui, rows } = this;
    _ui.boxPass.dataSource = rows;
    // The choice stands in its place.
    _ui.boxPass.nodes.boxEnd.visible = false;
    _ui.listRwd.array = rows;
    this._showTasks();
    this._showTime();
    this.initView();
  }

  initView(): void {
    const { _ui, getBackInfoNpay: isBought, grade, hasLock } = this;
    const { btnActive } = _ui;
    const [first] = this.getTpls();
    btnActive.label = grade ? RewardType.buyText(isBought, first?.rechargeid ?? 0) : StrTools.getLocalText(CHOOSE);
    btnActive.gray = isBought;
    btnActive.mouseEnabled = !isBought;
    _ui.btnTen.gray = !hasLock || !this._claimable.length;
    _ui.imgTipSelectCus.visible = !hasLock;
    UITools.showViewSwitcherByName(_ui.btnLockBox, hasLock ? 'selectLock' : grade ? 'selectNoLock' : 'noSelect');
    _ui.imgOpRwd.dataSource = (grade && first?.rmb[0]) || null;
    _ui.imgOpRwd.visible = !!_ui.imgOpRwd.info;
    _ui.imgOpRwd.canOperate = hasLock;
    const item = this.pointItem;
    _ui.btnBuyPoints.visible = !!item;
  }

  private _showTime(): void {
    const { lastTime, _ui } = this;
    _ui.labTimeStr.visible = _ui.labTime.visible = lastTime > 0;
    if (lastTime > 0) this._ticker.startCount(lastTime);
    else this._ticker.stopCount();
  }

  /** The ladder, or the tasks of the day or the week. */
  tabChange(): void {
    const { boxLadder, listRwd, listTask, tabContentType } = this._ui;
    const isLadder = tabContentType.selectedIndex === LADDER;
    boxLadder.visible = isLadder;
    listTask.visible = !isLadder;
    if (isLadder) showNext(listRwd);
    this._showTasks();
    this.sortAndTip();
  }

  /** Of the tasks in sight. */
  get insideId(): number {
    return this._ui.tabContentType.selectedIndex === WEEKLY_TAB ? Inside.WEEKLY : Inside.DAILY;
  }

  private _showTasks(): void {
    const tasks = this.tasks.of(this._subTpls, this.insideId);
    this._ui.listTask.array = tasks.map((task) => ({ ...task, isPay: this.getBackInfoNpay, type: this.type }));
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => RewardType.introFun(this.type),
      btnTen: () => this.getAllKeyAward(),
      btnActive: () => this._buy(),
      btnBuyPoints: () => this._buyPoints(),
    });
  }

  /** What players hear who claim before they have locked a choice. */
  protected get lockFirst(): number {
    return LOCK_FIRST;
  }

  getAllKeyAward(): void {
    const order = this._claimable.map(({ tpl }) => tpl.order);
    if (!this.hasLock) SendMsgTools.messageLocalText(this.lockFirst);
    else if (!order.length) SendMsgTools.messageLocalText(Texts.NOTHING_TO_CLAIM);
    else this.sendRpcNotice('13.62', { type: this.type, order });
  }

  private _buy(): void {
    const [first] = this.getTpls();
    if (!this.grade) this.openChoose();
    else if (!this.hasLock) SendMsgTools.messageLocalText(LOCK_FIRST);
    else if (first) RewardBuy.getMe().showMe(first, lateWarning(this.lastTime));
  }

  private _buyPoints(): void {
    const { pointItem: item, trackTpl } = this;
    if (!item || !trackTpl) return;
    const words = `${item.count}${ItemTpl.queryByID(item.id)?.name ?? ''}`;
    RewardType.showBuyTips(
      this.type,
      trackTpl.param1,
      StrTools.getLocalText(BUY_POINTS, [words]),
      this.hasLock ? this.rows : [],
    );
  }

  // --- The choice
  openChoose(): void {
    const { trackTpl } = this;
    if (!trackTpl) return;
    const [first] = this.getTpls();
    if (this.grade) OpRwdChoosePanel.getMe().showMe(this.grade, trackTpl.param4Desc, this.type);
    else if (first) OpRwdChoosePanel.getMe().showMe(first.grade, first.group, this.type);
    else console.error(`No rows to choose from: ${this.type}`);
  }

  private _touchPrize(): void {
    if (!this.hasLock) this.openChoose();
  }

  private _lock(): void {
    const { grade, type } = this;
    if (this.hasLock) SendMsgTools.messageLocalText(IS_LOCKED);
    else if (!grade) this.openChoose();
    else MessageBox.showMsg(StrTools.getLocalText(ASK_LOCK), () => this.sendRpcNotice('13.65', { type, step: grade }));
  }

  // --- Red dots
  getRwdTipType(order: number): number {
    return RDType.genType(this.type, order, 2);
  }
  getAwardRedType(order: number): number {
    return this.getRwdTipType(order);
  }

  sortAndTip(): void {
    // When the activity is over, so is what it had to give.
    const { actIsOpen } = this;
    const claimable = new Set((actIsOpen ? this._claimable : []).map(({ tpl }) => tpl.order));
    const has = (insideId: number): boolean =>
      actIsOpen && this.tasks.of(this._subTpls, insideId).some(({ canGet }) => canGet);
    const award = claimable.size > 0;
    const daily = has(Inside.DAILY);
    const weekly = has(Inside.WEEKLY);
    const any = award || daily || weekly;
    for (const { order } of this.getTpls()) RDBinder.sendTip(this, this.getRwdTipType(order), claimable.has(order));
    RDBinder.sendTip(this, this.tipAwardType, award);
    RDBinder.sendTip(this, this.tipDailyType, daily);
    RDBinder.sendTip(this, this.tipWeekType, weekly);
    RDBinder.sendTip(this, this.RdType, any);
    RewardType.refreshRed(this, any);
    if (this.entry) this.updateSubActTipByManager(this.entry.mainID, this.entry.subType, any);
    const mark = this.uiLoader?.view?.imgTipUp;
    if (mark) mark.visible = award;
  }
}
