import type { PointerInput, Sprite } from '#engine';
import { timer } from '#engine';
import type { Page, PageHost, PassRow } from '#game';
import {
  GameAction,
  GamePlayTpl,
  ItemTpl,
  isClaimable,
  ManagerBase,
  MessageBox,
  MyLogicData,
  passRows,
  RDBinder,
  RDType,
  RewardBuy,
  RewardTpl,
  RewardType,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  showNext,
  showStripMarks,
  TabNav,
  Texts,
  TimerCountMode,
  TimerServer,
  tellShort,
  WealthType,
  YYBling,
} from '#game';
import type { pbWarHornfos, pbWarHornInfo, stQueryBuyWarhornVal } from '#netData';
import { single } from '#src/kelto/framework/single';
import { zhanlingUI } from '#views';
import { neighbours } from './neighbours';
import { SoldOutPoints } from './SoldOutPoints';

const { DAILY_REWARD, GOD_REWARD, TRUGA, WAR_REWARD } = RewardType;
/** Those that this window runs itself. */
const OWN: readonly number[] = [DAILY_REWARD, WAR_REWARD, GOD_REWARD, TRUGA];
const PASSES = 231;
const EXPEDITION = 35;
const HERO_PASS = 53;
const OVERLORD = 119;
/** The function that a pass needs besides. */
const needs: Readonly<Record<number, number>> = {
  [WAR_REWARD]: EXPEDITION,
  [GOD_REWARD]: HERO_PASS,
  [TRUGA]: OVERLORD,
};
/** Where the passes of other features stand, by tag. */
type HostedBox = 'boxContent' | 'boxFashionRwd' | 'boxOpRwd' | 'boxTimezl' | 'boxTimezl1';
const boxes: Readonly<Record<number, HostedBox>> = {
  2: 'boxContent',
  4: 'boxOpRwd',
  6: 'boxFashionRwd',
  7: 'boxTimezl',
  8: 'boxTimezl1',
};
/** Days before the end of a round from which a purchase asks again. */
const kingRewLeftDay = 5;
/** Tabs in sight at once. */
const SHOWN_TABS = 5;
const WID = 163;
const TAGS = [0, 1, 2, 3, 4, 5, 6, 7, 8] as const;
const ACTIVITIES = [RewardType.LIMIT, RewardType.LIMIT2, RewardType.OP_REWARD, RewardType.FASHION_REWARD] as const;
/** Global parameters: price and item of bought points. */
const DAILY_POINTS = [406, 408] as const;
const OTHER_POINTS = [407, 409] as const;
const LAST_DAYS = 410; // 战令结束前多少秒起提醒
/** What the way to the score is called. */
const ways: Readonly<Record<number, number>> = {
  1: 63126001, // 去做课业
  2: 63126002, // 去征战
  3: 63126003, // 去登梯
  11: 63126004, // 去爬塔
};
const CLOSED = 2124; // &0&尚未开启
const BUY_POINTS = 2118; // 购买&0&
/** What the server answers. */
const TOO_DEAR = 2;
const USED_UP = 4;
const NOT_OPEN = 140; // 活动尚未开启
/** Warnings for the last day, and for the days before. */
const warnings: Readonly<Record<number, readonly [number, number]>> = {
  [GOD_REWARD]: [2113, 2114],
  [TRUGA]: [227, 228],
};

/** The window of all passes that stand all year: it runs those for daily tasks, battles, the ladder and the tower. */
export class RewardManager extends ManagerBase<zhanlingUI> implements PageHost {
  private readonly _info = new Map<number, pbWarHornInfo>();
  private readonly _places = new Map<ManagerBase, HostedBox>();
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
  /** The tab to begin with; -1 is the first. */
  private _openTag = -1;
  /** What the welfare hall was last told. */
  private _exists = false;

  constructor() {
    super(zhanlingUI);
    this._ticker.timerListener = (rest) => this.timeLoop(rest);
  }

  protected override initManager(): void {
    this.follow({
      '13.39': this._synced,
      '2.6': ({ items, szCmdID }) => szCmdID === '13.39' && SysRef.combatChlgManager.floatGains(items),
      '13.61': this._pointsBought,
      '2.47': () => timer.frameOnce(100, this, this.checkTip),
      '28.29': () => {
        single(SoldOutPoints).kinds.clear();
        this.closeForNewDay();
      },
      masterBaseAttriChange: this.checkTip,
      playerLevelChange: this.checkTip,
      masterWarScoreChange: this._scored,
      masterDailyScoreChange: this._scored,
      dwrchange: this._scored,
    });
    this.followOpen({ funcConditionChange: this.refreshTabReward });
    SysRef.funcopenManager.registerFunOpenListener(PASSES, () => this.checkTip());
  }

  private _pointsBought({ nRet, nType }: stQueryBuyWarhornVal): void {
    if (nRet === USED_UP) single(SoldOutPoints).kinds.add(nType);
    if (nRet === TOO_DEAR) tellShort(WealthType.YB);
    else SendMsgTools.msgByOper('13.61', nRet);
  }

  /** A pass with a panel of its own; its tab is there already. */
  addPage({ manager: type, tab }: Page): void {
    const manager = single(type) as ManagerBase;
    this._places.set(manager, boxes[tab]);
    TabNav.addCoInfo('tabReward', tab, manager, boxes[tab], manager.beforeOpen, this);
  }

  protected override boxFor(pass: ManagerBase): Sprite | null {
    const place = this._places.get(pass);
    return place ? this._ui[place] : null;
  }

  get ui(): zhanlingUI {
    return this._ui;
  }

  // --- How the player stands
  get dailyScore(): number {
    return MyLogicData.data.wealth.getNumByType(WealthType.DAILY_SCORE);
  }
  get warScore(): number {
    return MyLogicData.data.wealth.getNumByType(WealthType.WAR_SROCE);
  }
  get finValueDWR(): number {
    return MyLogicData.data.wealth.getNumByType(WealthType.VCT_DWR);
  }
  getBackInfoNpay(kind: number): boolean {
    return this._info.get(kind)?.npay ?? false;
  }
  /** When the round ends, in server seconds; 0 is never. */
  getnResetTime(kind: number): number {
    return this._info.get(kind)?.ntime ?? 0;
  }
  /** Ms. */
  getLastTimeByType(kind: number): number {
    return Math.max(0, 1000 * (this.getnResetTime(kind) - MyLogicData.data.srvSysSec));
  }

  // --- Tabs
  /** Whether a tab shows; the flags tell the player why not. */
  getIsShow(
    tag: number,
    isTipByKaoShang = false,
    isTipByTimeType = false,
    isTipByBackInfo = false,
    isTipByOtherFunId = false,
  ): boolean {
    const kind = RewardType.getTypeByTag(tag);
    if (kind === -1) return false;
    const { funcopenManager } = SysRef;
    const first = RewardTpl.queryByTypeAndGrade(kind, 1);
    const isKnown = this._info.has(kind);
    const isReady = kind !== 0 && funcopenManager.sysAvailable(needs[kind] ?? 0) && !this._isOver(kind);
    if ((!isKnown && isTipByBackInfo) || (!isReady && isTipByOtherFunId)) {
      SendMsgTools.messageLocalText(CLOSED, [first?.name ?? '']);
      return false;
    }
    const timed = first?.countTimeType === 2 ? first.funId : 0;
    return (
      funcopenManager.panelCanOpen(PASSES, isTipByKaoShang) &&
      funcopenManager.panelCanOpen(timed, isTipByTimeType) &&
      isKnown &&
      isReady
    );
  }

  /** Whether the welfare hall has a tab for the passes. */
  isExistInWelfare(): boolean {
    return TAGS.some((tag) => this.getIsShow(tag));
  }

  openMeByZhanLingType(kind: number): void {
    this._openTag = RewardType.getTagByType(kind);
    this.openMe();
  }

  override beforeOpen(): boolean {
    return this.isExistInWelfare() || this.getIsShow(0, true, true, true, true);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const { hScrollBar } = _ui.x_panel;
    const bar = _ui.tabReward;
    bar.selectedLabelBold = true;
    bar.on('select', this, () => {
      this.tabChange();
      this._revealTab();
    });
    hScrollBar.on('change', this, this._showMarks);
    for (const [tag, item] of bar.items.entries()) {
      item.tag = tag;
      const dot = item.nodes.tip;
      if (dot && tag in dots()) RDBinder.bindRD(dot, dots()[tag]);
    }
    timer.frameOnce(30, this, this.refreshTabReward);
  }

  protected override afterOpen(): void {
    const { tabReward } = this._ui;
    this.refreshTabReward();
    const wanted = this._openTag;
    this._openTag = -1;
    const tag = tabReward.items[wanted]?.visible ? wanted : tabReward.items.findIndex(({ visible }) => visible);
    if (tabReward.selectedIndex === tag) this.tabChange();
    else tabReward.selectedIndex = tag;
    this._revealTab();
    this.checkTip();
  }

  protected override afterClose(): void {
    this._ticker.stopCount();
  }

  /** Passes with a way of their own from the city may have their tab out of sight. */
  private _revealTab(): void {
    const { tabReward, x_panel } = this._ui;
    const { width = 0, x = 0 } = tabReward.items[tabReward.selectedIndex] ?? {};
    x_panel.refresh();
    const { hScrollBar } = x_panel;
    hScrollBar.value = Math.min(x, Math.max(hScrollBar.value, x + width - x_panel.width));
  }

  /** Shows the tabs that there are, side by side. */
  refreshTabReward(): void {
    for (const kind of ACTIVITIES) RewardType.sendActivityMsg(kind);
    if (!this.isOpen) return;
    const { tabReward, x_panel } = this._ui;
    const { items } = tabReward;
    for (const [tag, item] of items.entries()) item.visible = this.getIsShow(tag);
    const shown = items.filter(({ visible }) => visible);
    const width = x_panel.width / Math.min(SHOWN_TABS, Math.max(shown.length, 1));
    for (const [i, item] of shown.entries()) Object.assign(item, { x: i * width, width });
    tabReward.width = width * shown.length;
    const scrolls = shown.length > SHOWN_TABS;
    Object.assign(x_panel.hScrollBar, { touchScrollEnable: scrolls, mouseWheelEnable: scrolls });
    this._showMarks();
  }

  private _showMarks(): void {
    const { _ui } = this;
    showStripMarks(_ui, _ui.x_panel, _ui.tabReward.items, { dot: 'tip', reach: 4 * WID });
  }

  // --- The pass of the selected tab
  private get _kind(): number {
    const { selectedIndex } = this._ui.tabReward;
    return selectedIndex < 0 ? -1 : RewardType.getTypeByTag(selectedIndex);
  }

  /** `stays` keeps the ladder where it is. */
  tabChange(stays = false): void {
    const { _kind: kind, _ui } = this;
    if (!OWN.includes(kind)) return;
    const rows = this.getListArrByType(kind);
    _ui.boxPass.dataSource = rows;
    _ui.listTask.array = rows;
    _ui.btnTen.gray = !rows.some(isClaimable);
    if (!stays) showNext(_ui.listTask);
    _ui.btnGo.label = StrTools.getLocalText(ways[kind]);
    GameAction.showWay(_ui.btnGo, kind === GOD_REWARD ? GameAction.eActionID.ladder : 0);
    RewardType.setBuyBtn(_ui.btnAct, kind, null, rows[0]?.tpl.rechargeid);
    // The tower's pass has no paid side.
    _ui.btnAct.visible = _ui.boxPaid.visible = !!rows[0]?.tpl.rechargeid;
    this.setTimeVis(kind);
    this.checkTip();
  }

  getListArrByType(kind: number): readonly PassRow[] {
    const state = this._info.get(kind) ?? null;
    const rows = RewardTpl.roundsOf(kind).get(state?.step ?? 1) ?? [];
    return passRows(rows, state, RewardType.getScore(kind), this.getBackInfoNpay(kind));
  }

  setTimeVis(kind: number): void {
    const rest = this.getLastTimeByType(kind);
    this._ui.labTimeStr.visible = this.getnResetTime(kind) > 0;
    this.setBtnVis(kind, rest > 0 && rest <= 1000 * GamePlayTpl.queryValueByID(LAST_DAYS));
    // Its tabs also turn while it is closed.
    if (rest > 0 && this.isOpen) this._ticker.startCount(rest);
    else {
      this._ticker.stopCount();
      this._ui.labTime.text = '';
    }
  }

  private timeLoop(rest: number): void {
    this._ui.labTime.text = TimerServer.getDownStrBySec2(rest);
  }

  /** Points of the daily and the war pass can be bought: in the last days the button reminds of it. */
  setBtnVis(kind: number, isEnding: boolean): void {
    const { btnBuy } = this._ui;
    btnBuy.visible = kind === DAILY_REWARD || kind === WAR_REWARD;
    if (isEnding) YYBling.register(btnBuy);
    else YYBling.unregister(btnBuy);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => RewardType.introFun(this._kind),
      btnAct: () => this._buy(),
      btnGo: () => this._go(),
      btnBuy: () => this._buyPoints(),
      btnTen: () => this.getAllKeyAward(),
    });
  }

  getAllKeyAward(): void {
    const rows = this._kind === -1 ? [] : this._ui.listTask.array.filter(isClaimable);
    if (!rows.length) SendMsgTools.messageLocalText(Texts.NOTHING_TO_CLAIM);
    else this.sendRpcNotice('13.62', { type: this._kind, order: rows.map(({ tpl }) => tpl.order) });
  }

  private _buy(): void {
    const { _kind: kind } = this;
    const [first] = this.getListArrByType(kind);
    if (!first || first.pay) return;
    const sell = (): void => RewardBuy.getMe().showMe(first.tpl);
    const rest = this.getLastTimeByType(kind);
    if (!warnings[kind] || !this.getnResetTime(kind) || rest > kingRewLeftDay * TimerServer.oneDay) {
      sell();
      return;
    }
    const days = Math.ceil(rest / TimerServer.oneDay) - 1;
    const [lastDay, lastDays] = warnings[kind];
    const { getLocalText } = StrTools;
    const text = days <= 0 ? getLocalText(lastDay) : getLocalText(lastDays, [days]);
    MessageBox.showMsg(text, sell);
  }

  private _buyPoints(): void {
    const { _kind: kind } = this;
    if (kind === -1) return;
    const [price, item] = (kind === DAILY_REWARD ? DAILY_POINTS : OTHER_POINTS).map(GamePlayTpl.queryValueByID);
    const name = ItemTpl.queryByID(item)?.name ?? '';
    RewardType.showBuyTips(
      kind,
      price,
      StrTools.getLocalText(BUY_POINTS, [`${price}${name}`]),
      this.getListArrByType(kind),
    );
  }

  /** To where its score is earned. */
  private _go(): void {
    const { _kind: kind } = this;
    if (kind === DAILY_REWARD) reach(neighbours.dailyTaskManager)?.openMe();
    else if (kind === WAR_REWARD) GameAction.doAction(GameAction.eActionID.trials);
    else if (kind === GOD_REWARD) reach(neighbours.krManager)?.openMe();
    else if (kind !== TRUGA) return;
    else if (neighbours.overlordPagodaMan?.actIsOpen) {
      neighbours.overlordPagoda?.openMe();
      this.closeMe();
    } else SendMsgTools.messageLocalText(NOT_OPEN);
  }

  // --- News
  private _synced(body: pbWarHornfos): void {
    this.updateInfo(body);
    this.checkTip();
  }

  private _scored(): void {
    if (this.isOpen) this.tabChange(true);
    this.checkTip();
  }

  updateInfo({ info }: pbWarHornfos): void {
    this._info.clear();
    for (const pass of info) this._info.set(pass.type, pass);
    if (this.isOpen) {
      this.refreshTabReward();
      this.tabChange(true);
    }
    const exists = this.isExistInWelfare();
    if (exists === this._exists) return;
    this._exists = exists;
    neighbours.welfareManager?.freshTabAndView();
  }

  checkTip(): void {
    const { funcopenManager } = SysRef;
    const isOpen = funcopenManager.sysAvailable(PASSES);
    const tips = new Set<number>();
    if (isOpen)
      for (const kind of OWN) {
        // What the battles' and the ladder's pass wait for also keeps the dots of those behind them off.
        if (kind !== TRUGA && !funcopenManager.sysAvailable(needs[kind] ?? 0)) break;
        if (this._info.has(kind) && this.getListArrByType(kind).some(isClaimable)) tips.add(kind);
      }
    SysRef.actEntranceManager.setBtnState(RewardType.ButtonID, isOpen, this);
    RewardType.refreshRed(this, tips.size > 0);
    for (const kind of OWN) RDBinder.sendTip(this, dots()[RewardType.getTagByType(kind)], tips.has(kind));
    if (this.isOpen) this._ui.imgTipUp.visible = tips.has(this._kind);
  }

  /** The ladder's pass shows only until its round ends, those of events while these run. */
  private _isOver(kind: number): boolean {
    if (RewardType.getManByType(kind)?.actIsOpen === false) return true;
    return kind === GOD_REWARD && this.getLastTimeByType(kind) <= 0;
  }
}

/** Red dots of the tabs. Those with names have their numbers when the game has started. */
const dots = (): readonly number[] => [
  316,
  317,
  351,
  356,
  RDType.OP_REWARD,
  405,
  RDType.FASHION_REWARD,
  RDType.TIME_ZL,
  RDType.TIME_ZL1,
];
