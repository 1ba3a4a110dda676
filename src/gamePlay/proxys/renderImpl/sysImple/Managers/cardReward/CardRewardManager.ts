/*
 * Runs the hero pass on the client: picks the pass from the server's day, keeps what the server
 * tells of rewards and tasks, and draws the panel and its dots from both. News is stored first,
 * then the open panel is redrawn and the dots are worked out again. Nothing is marked as claimed
 * here; a claim only sends a request, and the state changes when the answer comes. Most methods
 * start from the running pass, so with none the kind is 0 and the entrance is closed.
 */
import type { PointerInput } from '#engine';
import type { PassRow } from '#game';
import {
  BitTools,
  claimPlace,
  GamePlayTpl,
  IntroPanel,
  ItemTpl,
  isBarred,
  isClaimable,
  ManagerBase,
  MessageBox,
  MyLogicData,
  passRows,
  RDBinder,
  RewardBuy,
  RewardTpl,
  RewardType,
  SendMsgTools,
  StrTools,
  SysRef,
  showNext,
  Texts,
  Time,
  TimerCountMode,
  TimerServer,
  TplTable,
} from '#game';
import type { pbWarHornfos, pbWarHornInfo, stSyncHeroHornTaskData } from '#netData';
import { zhanling4UI } from '#views';
import { CardRewardCmd } from './CardRewardCmd';
import type { HeroTask } from './CardRewardTaskCell';
import { CardRewardTpl } from './CardRewardTpl';

/** A pass, and its parameters: its first day, how many it runs, the price of points, and their item. */
const passes = [
  { type: RewardType.CARD_REWARD, begin: 444, during: 448, price: 450, item: 454 },
  { type: RewardType.CARD_REWARD1, begin: 445, during: 449, price: 451, item: 455 },
] as const;
const PASSES = 231;
const TAB = 351;
const REWARDS_DOT = 352;
const DAILY_DOT = 353;
const WEEKLY_DOT = 354;
const Tab = { REWARDS: 0, DAILY: 1, WEEKLY: 2 } as const;
const BUY_POINTS = 1383; // 是否花费&0&鸣玉购买&1&&2&？
const RULES = 1088; // 1. 完成每日和每周的课业获得积分，积分可以领取奖励。 2. 激活高级战令后，可…
/** Its tab in the window of all passes. */
const TAG = 2;

/** The pass of heroes: two follow one another in the first weeks of a server, with tasks for those who raise heroes. */
export class CardRewardManager extends ManagerBase<zhanling4UI> {
  /**
   * By kind of pass. A kind without an entry counts as unpaid, in its first round and with nothing
   * claimed.
   */
  private readonly _state = new Map<number, pbWarHornInfo>();
  /**
   * Null until the first "9.61"; till then every task stands at 0 and unclaimed.
   */
  private _data: stSyncHeroHornTaskData | null = null;
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zhanling4UI);
    this._ticker.timerListener = (rest) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(rest);
    };
  }

  protected override initManager(): void {
    this.follow({
      [CardRewardCmd.REQ_RWD]: ({ errcode }) => SendMsgTools.msgByOper(CardRewardCmd.REQ_RWD, errcode),
      [CardRewardCmd.MSG_INFO]: this._tasksTold,
      '13.39': this.updateRwd,
      '2.13': this.checkTip,
      // What decides whether it runs may have come after that.
      '2.47': this.checkTip,
      '28.29': this._newDay,
      // Points are a kind of wealth, so gaining them redraws the ladder and its dots. Wealth that
      // is not of the running pass is passed over.
      updateBagWealth: ({ type }) => Number(type) === RewardType.getWealthType(this.rtype) && this._scored(),
    });
    SysRef.funcopenManager.registerFunOpenListener(PASSES, () => this.checkTip());
  }

  // --- The pass that runs
  private get _pass() {
    // Both numbers in the list are ids of parameters, not days. With a begin of 8 and a length of
    // 14 the pass runs from day 8 (0 past) to day 21 (13 past), and day 22 is out. Should two
    // overlap, the first in the list wins.
    const day = MyLogicData.data.openSrvDay;
    const past = (begin: number): number => day - GamePlayTpl.queryValueByID(begin);
    return passes.find(({ begin, during }) => past(begin) >= 0 && past(begin) < GamePlayTpl.queryValueByID(during));
  }
  /** Its kind, or 0. */
  get rtype(): number {
    return this._pass?.type ?? 0;
  }
  get unLock(): boolean {
    return this._state.get(this.rtype)?.npay ?? false;
  }
  got(type: number, order: number): boolean {
    // Claims are kept as bits of one number, looked up by the order of the reward. The free side
    // has a log of its own, so one side can be claimed without the other.
    return BitTools.getBitBoolean(Number(this._state.get(type)?.nawardlog ?? 0), order);
  }
  freeGot(type: number, order: number): boolean {
    return BitTools.getBitBoolean(Number(this._state.get(type)?.nawardfreelog ?? 0), order);
  }

  get rows(): readonly PassRow[] {
    const { rtype: type } = this;
    const state = this._state.get(type) ?? null;
    const tpls = RewardTpl.roundsOf(type).get(state?.step ?? 1) ?? [];
    // With no pass the score is 0 and is not looked up, as kind 0 has no wealth of its own.
    return passRows(tpls, state, type ? RewardType.getScore(type) : 0, this.unLock);
  }

  /** Those to claim, then those to do, then those claimed. Only the daily ones change with the day. */
  private _tasks(taskType: number): readonly HeroTask[] {
    // Weekly tasks are looked up under day 1 whatever the day is.
    const { curday = 0, infos = [] } = this._data ?? {};
    const day = taskType === Tab.DAILY ? curday : 1;
    const { list } = TplTable.getTbl(CardRewardTpl).getTplInfo(0, { type: this.rtype, taskType, day });
    const tasks = list.map((tpl) => {
      // A task that the server has not told of counts as not begun. The search goes by the task's
      // index, so the order of the news does not matter.
      const { got = false, val = 0 } = infos.find(({ index }) => index === tpl.index) ?? {};
      return { tpl, got, pro: Number(val) };
    });
    const placeOf = (task: HeroTask): number => claimPlace({ canGet: isDone(task), hasGet: task.got });
    // Sorting changes the array in place. It is the new one made by the map above, so the list of
    // the table keeps its order.
    return tasks.sort((a, b) => placeOf(a) - placeOf(b));
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabContentType.on('select', this, () => this.contentTypeChange());
    RDBinder.bindRD(_ui.imgTipRwd, REWARDS_DOT);
    RDBinder.bindRD(_ui.imgTipDaily, DAILY_DOT);
    RDBinder.bindRD(_ui.imgTipWeekly, WEEKLY_DOT);
  }

  /**
   * The rows must be in the list before it moves to the next reward, so initView comes first.
   */
  protected override afterOpen(): void {
    this.initView();
    this.contentTypeChange();
    showNext(this._ui.listRwd);
  }

  /**
   * The countdown starts again in initView at the next opening, which sets it from the current
   * time.
   */
  protected override afterClose(): void {
    this._ticker.stopCount();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnActive: () => this._buy(),
      btnBuyPoints: () => this._buyPoints(),
      btnTen: () => this.reqAll(),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
    });
  }

  /**
   * Safe to call on any news: it does nothing while the panel is closed or no pass runs.
   */
  initView(): void {
    const { _pass: pass, rows } = this;
    if (!this.isOpen || !pass) return;
    const { _ui } = this;
    _ui.boxPass.dataSource = rows;
    _ui.listRwd.array = rows;
    RewardType.setBuyBtn(_ui.btnActive, pass.type, null, rows[0]?.tpl.rechargeid);
    // The first day after the pass, as a day of the server. With a begin of 8 and a length of 14
    // that is 22; on day 10 the end is then 12 days after the start of today.
    const last = GamePlayTpl.queryValueByID(pass.begin) + GamePlayTpl.queryValueByID(pass.during);
    const end = Time.now.startOfDay().addDays(last - MyLogicData.data.openSrvDay);
    this._ticker.startCount(Math.max(0, end.ms - Time.nowMs));
  }

  contentTypeChange(): void {
    if (!this.isOpen) return;
    const { boxLadder, listTask, tabContentType } = this._ui;
    const { selectedIndex } = tabContentType;
    boxLadder.visible = selectedIndex === Tab.REWARDS;
    listTask.visible = selectedIndex !== Tab.REWARDS;
    // The index of the tab doubles as the kind of task in the table, 1 for the day and 2 for the
    // week, so the tabs must keep this order.
    if (selectedIndex !== Tab.REWARDS) listTask.array = this._tasks(selectedIndex);
  }

  private _buy(): void {
    const [first] = this.rows;
    // The offer opens only if there are rows and the first is not paid for yet.
    if (first && !first.pay) RewardBuy.getMe().showMe(first.tpl);
  }

  private _buyPoints(): void {
    const { _pass: pass } = this;
    if (!pass) return;
    const price = GamePlayTpl.queryValueByID(pass.price);
    const name = ItemTpl.queryByID(GamePlayTpl.queryValueByID(pass.item))?.name ?? '';
    // The price fills the first two places of the text, for the cost and for the points, and the
    // name of the item fills the third. Nothing is sent until the player agrees in the box.
    if (!isBarred(RewardType.pointsObstacle(pass.type, this.rows)))
      MessageBox.showMsg(StrTools.getLocalText(BUY_POINTS, [price, price, name]), () =>
        this.sendRpcNotice('13.61', { nType: pass.type }),
      );
  }

  /**
   * Claims all that can be claimed in one request. With nothing to claim, a player who has not
   * paid is led to the offer, unless the offer is shut; the others get a message.
   */
  reqAll(): void {
    const order = this.rows.filter(isClaimable).map(({ tpl }) => tpl.order);
    if (order.length) this.sendRpcNotice('13.62', { type: this.rtype, order });
    else if (this.unLock || RewardBuy.getMe().isShut) SendMsgTools.messageLocalText(Texts.NOTHING_TO_CLAIM);
    else this._buy();
  }

  // --- News
  private _tasksTold(data: stSyncHeroHornTaskData): void {
    // The news replaces all tasks at once, and must be stored before the list and the dots read
    // it.
    this._data = data;
    this.contentTypeChange();
    this.checkTip();
  }

  updateRwd({ info }: pbWarHornfos): void {
    // The news can hold passes of other systems, which are left out. A hero pass that it does not
    // name keeps its last state.
    for (const pass of info) if (passes.some(({ type }) => type === pass.type)) this._state.set(pass.type, pass);
    this._scored();
  }

  private _scored(): void {
    this.initView();
    this.checkTip();
  }

  /** The pass may be over: its offer closes with it. */
  private _newDay(): void {
    this.closeMe();
    const offer = RewardBuy.getMe();
    // The offer window is shared with other passes, so it closes only while it shows one of these
    // two. With no offer in it, the kind is undefined and matches none.
    if (passes.some(({ type }) => type === offer.info?.type)) offer.closeMe();
    this.checkTip();
  }

  checkTip(): void {
    const { actEntranceManager, funcopenManager, rewardManager } = SysRef;
    // The entrance needs all three: the function is unlocked, a pass runs today, and the window of
    // passes shows this tab.
    const isOpen = funcopenManager.sysAvailable(PASSES) && this.rtype > 0 && rewardManager.getIsShow(TAG);
    actEntranceManager.setBtnState(RewardType.ButtonID, isOpen, this);
    const has = (taskType: number): boolean => this._tasks(taskType).some((task) => isDone(task) && !task.got);
    const [reward, daily, weekly] = isOpen
      ? [this.rows.some(isClaimable), has(Tab.DAILY), has(Tab.WEEKLY)]
      : [false, false, false];
    // The dot of the tab and that of the entrance light up if one of the three parts has something
    // to claim. All are sent even when false, so that old dots go out.
    const any = reward || daily || weekly;
    RewardType.refreshRed(this, any);
    RDBinder.sendTip(this, TAB, any);
    RDBinder.sendTip(this, REWARDS_DOT, reward);
    RDBinder.sendTip(this, DAILY_DOT, daily);
    RDBinder.sendTip(this, WEEKLY_DOT, weekly);
  }
}

/**
 * More than the goal counts as done as well: 7 of 5 is enough.
 */
const isDone = ({ pro, tpl }: HeroTask): boolean => pro >= tpl.con;
