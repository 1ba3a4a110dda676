import { pointer, timer } from '#engine';
import { slideTongue } from '#src/game/orv/render/slideTongue';
import { bottomViewUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import type { WayBack } from '../../WaysBack';
import type { ActivityMainTpl } from '../activity/ActivityMainTpl';
import type { BtnPosTpl } from '../funEntrance/BtnPosTpl';
import type { BottomViewInfo } from './BottomViewInfo';
import { BottomViewMainIconData } from './BottomViewMainIconData';
import type { BottomViewSubInfoData } from './BottomViewSubInfoData';
import { DotQueries } from './DotQueries';
import type { FramedPanel } from './FramedPanel';
import { getSubKey } from './getSubKey';
import { openBound } from './openBound';
import { StripHints } from './StripHints';

const registry = () => SysRef.bottomViewManager;
/** Tabs that fit beside each other, and what is free beside them; more leave room for arrows. */
const FEW = 5;
const EDGE = 36;
const ARROWS = 50;
/** What the strip takes of the screen, and of panels that cover the sheet. */
const STRIP = 96;
const BAR = 102;
/** Ms after the opening in which red dots that come late still choose the tab. */
const LATE = 1000;

/** What an icon of the city opens: tabs, each with the panel of a feature. Without tabs it opens a panel alone. */
export class BottomView extends ManagerBase<bottomViewUI> {
  readonly mainIconData: BottomViewMainIconData;
  private _clickSubInfo: BottomViewSubInfoData | null = null;
  /** The tab to begin with. */
  private _openData: BottomViewSubInfoData | null = null;
  /** Its panel shows now. */
  private _man: FramedPanel | null = null;
  private _isOpeningTab = false;
  /** Until then its tab is only a guess: of events the city knows just that one of their tabs has a red dot. */
  private _guessedUntil = 0;
  /** Its tab opens as soon as the server lists it. */
  private _nextOpenTpl: ActivityMainTpl | null = null;
  private readonly _queries = new DotQueries();
  private _hints: StripHints | null = null;

  constructor(
    btnPosTpl: BtnPosTpl,
    readonly subBtnInfo: readonly BottomViewSubInfoData[],
  ) {
    super(bottomViewUI);
    this.mainIconData = new BottomViewMainIconData(btnPosTpl, () => this.onMainIconFun());
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
    this.followOpen({
      '28.20': (reply) => this._queries.keep(reply),
      funcConditionInited: this.freshSubView,
      funcConditionChange: this.freshSubView,
    });
  }

  /** False for panels that open alone: they have no tabs, or need the bars of the main screen. */
  get hasStrip(): boolean {
    return !this.mainIconData.isDirectlyBind && this.subBtnInfo.length > 0 && !registry().keepsBars(this);
  }

  /** Managers open the frame in place of their panel. */
  get _isCanOpenMe(): boolean {
    return !this._isOpeningTab && this.hasStrip;
  }

  get clickSubInfo(): BottomViewSubInfoData | null {
    return this._clickSubInfo;
  }

  getSubInfo(subKey: string): BottomViewSubInfoData | null {
    return this.subBtnInfo.find((tab) => tab.subKey === subKey) ?? null;
  }

  onMainIconFun(): void {
    this.mainIconData.look();
    if (this.hasStrip) {
      UIStage.getMe().waysBack.enter(this);
      this.openMe();
      return;
    }
    const tab = this.mainIconData.isDirectlyBind ? null : this._wanted;
    const [info] = registry().getShownInfos(this, tab?.subKey);
    if (!info) return;
    UIStage.getMe().waysBack.enter(info._manager);
    openBound(info);
  }

  override get holdsEdits(): boolean {
    return super.holdsEdits || (this._man?.holdsEdits ?? false);
  }

  override wayBack(): WayBack {
    const tab = this._clickSubInfo;
    const open = super.wayBack();
    return () => {
      // Its event may have ended meanwhile: nobody has asked to hear of that.
      if (tab && !tab.getIsCanOpen(false)) return false;
      this._openData = tab;
      return open?.() ?? false;
    };
  }

  /** A frame whose tabs are all closed says when one opens. */
  override beforeOpen(): boolean {
    const tab = this._wanted;
    if (!tab) console.warn('里面没有能打开的界面呀,请检查逻辑');
    if (tab?.getIsCanOpen(true)) return true;
    this._openData = null;
    return false;
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { noShield: true });
    this._hints = new StripHints(this._ui);
    this._ui.zhujiemianTab.on('select', this, (index: number) => this._tapped(index));
  }

  protected override afterOpen(): void {
    const tab = this._wanted;
    const isActivity = !!tab && registry().getIsActivityBySubKey(tab.subKey);
    const isSure = !!this._openData || (!!tab && !isActivity && RDBinder.isWaiting(tab.redType));
    this._guessedUntil = isSure ? 0 : timer.now + LATE;
    this._openData = null;
    // What its panel ties to the foot looks for that when it opens.
    this._reachFoot();
    if (tab) this.onSubViewFun(tab);
    this.freshSubView();
    this._hints?.reveal(this._ui.zhujiemianTab.selectedIndex);
  }

  protected override afterClose(): void {
    this._man?.closeMe();
    this._man = this._clickSubInfo = null;
    this._queries.forget();
    // Elsewhere its panels open as others do.
    UIStage.getMe().updateStagePosConfig(this.mainIconData.tpl.id, null);
  }

  /** Opens a tab; when its panel refuses, the one before stays. */
  onSubViewFun(tab: BottomViewSubInfoData): void {
    if (tab === this._clickSubInfo || !tab.getIsCanOpen(true)) return;
    const info = registry().getShownInfos(this, tab.subKey)[0];
    if (!info) return;
    const before = this._clickSubInfo;
    this._clickSubInfo = tab;
    if (this._open(info)) {
      this._ui.labTitle.text = this.mainIconData.tpl.btnText || tab.text;
      this._askDots(tab);
      if (tab.redType >= 0) RDBinder.look(tab.redType);
    } else this._clickSubInfo = before;
  }

  /** Opens the frame at a tab. Null when it does not show the tab: then the panel opens alone. */
  skipToBottomViewByManagerbase(subKey: string): boolean | null {
    const tab = this.getSubInfo(subKey);
    if (!tab) console.warn(`您要打开的界面,不在此管理器中,subKey为:${subKey}`);
    // An activity that has ended does not open at all.
    if (!tab?.btnVis) return tab && registry().getIsActivityBySubKey(subKey) && !tab.getIsCanOpen(true) ? false : null;
    const shown = this._clickSubInfo;
    // A page has led to another one: whoever closes that comes back.
    if (shown && shown !== tab && pointer.tapped) UIStage.getMe().waysBack.leave([[shown, this.wayBack()]], tab);
    this._openData = tab;
    return this.openMe();
  }

  /** Opens the tab of an activity, now or when it begins. */
  nextOpen(row: ActivityMainTpl): void {
    const subKey = getSubKey(row.funId, row.subType);
    const runs = registry().isOpeningBySubKey(subKey, row);
    this._nextOpenTpl = runs ? null : row;
    if (runs) this.skipToBottomViewByManagerbase(subKey);
  }

  /** The server has listed other activities. */
  updateBottomView(): void {
    if (this._nextOpenTpl) this.nextOpen(this._nextOpenTpl);
  }

  /** The manager's answer whether its tab shows; `tips` says why an activity can't be opened. */
  bindShowBySubKey(subKey: string, shows: boolean, tips: (() => string) | null = null): void {
    const { mainIconData, subBtnInfo } = this;
    if (mainIconData.isDirectlyBind) mainIconData.setIsShowBtn(shows);
    for (const tab of subBtnInfo)
      if (tab.subKey === subKey) Object.assign(tab, { showOtherParm: shows, otherTips: tips });
    registry().freshMainIcon(this);
    if (this.isOpen) this.freshSubView();
  }

  /** Whether a tab shows and may open; with `isTip`, a message says why not. */
  isShowSubInfo(subKey: string, isTip = false): boolean {
    if (this.mainIconData.isDirectlyBind) return this.mainIconData.btnVis;
    const tab = this.getSubInfo(subKey);
    return !!tab && (!isTip || tab.getIsCanOpen(true)) && tab.btnVis && this.mainIconData.btnVis;
  }

  /** Brings the strip up to date. When the tab that was open is gone, another one opens. */
  freshSubView(): void {
    const { zhujiemianTab } = this._ui;
    const tabs = this._shownTabs;
    if (!tabs.length) {
      this.closeMe();
      return;
    }
    if (!this._clickSubInfo?.btnVis) this.onSubViewFun(this._first ?? tabs[0]);
    const isLeft = this._hints?.isLeft(this._clickSubInfo);
    this._reachFoot();
    const width = this._shareStrip(tabs.length);
    zhujiemianTab.array = tabs.map((info) => ({ info, width, selected: info === this._clickSubInfo }));
    zhujiemianTab.selectedIndex = this._clickSubInfo ? tabs.indexOf(this._clickSubInfo) : -1;
    if (!isLeft) this._hints?.reveal(zhujiemianTab.selectedIndex);
  }

  /** One tab alone needs no strip: its panel reaches the foot of the screen. */
  private _reachFoot(): void {
    const { boxPanel, zhujiemianTab: strip } = this._ui;
    const isAlone = this._shownTabs.length < 2;
    this._ui.bottom = isAlone ? -STRIP : 0;
    boxPanel.bottom = isAlone ? STRIP : BAR;
    strip.visible = !isAlone;
  }

  /** Few tabs share the whole strip, many scroll between two arrows. Returns a tab's width. */
  private _shareStrip(count: number): number {
    const { zhujiemianTab: strip } = this._ui;
    const own = Number(strip.cellTemplate?.props.width);
    const isFew = count <= FEW;
    strip.left = strip.right = isFew ? EDGE : ARROWS;
    const width = isFew ? Math.floor(strip.width / count) : own;
    strip.spaceX = width - own;
    return width;
  }

  /** A tab's dot has changed. */
  freshHints(): void {
    if (!this.isOpen || !this._hints) return;
    timer.callLater(this._hints, this._hints.refresh);
    if (timer.now < this._guessedUntil) timer.callLater(this, this._guessAgain);
  }

  /** A panel puts out the dot that has led to it, as some do when they are looked at: its tab was the right one. */
  putOut(subKey: string): void {
    const shown = this._clickSubInfo;
    if (shown?.subKey === subKey && RDBinder.isWaiting(shown.redType)) this._guessedUntil = 0;
  }

  private _guessAgain(): void {
    const tab = this._first;
    const shown = this._clickSubInfo;
    if (!this.isOpen || !tab || !RDBinder.isWaiting(tab.redType)) return;
    if (shown && RDBinder.isWaiting(shown.redType)) return;
    this._guessedUntil = 0;
    this.onSubViewFun(tab);
    this.freshSubView();
  }

  hasReply(type: number): boolean {
    return this._queries.has(type);
  }

  private get _wanted(): BottomViewSubInfoData | undefined {
    return this._openData ?? this._clickSubInfo ?? this._first;
  }

  /** Where nobody has asked for another. */
  private get _first(): BottomViewSubInfoData | undefined {
    const tabs = this._shownTabs;
    const open = tabs.filter(({ isLocked }) => !isLocked);
    // The icon's red dot has promised something.
    const waits = open.find(({ redType }) => RDBinder.isWaiting(redType));
    return waits ?? open.find(({ redType }) => RDBinder.calls(redType)) ?? open[0] ?? tabs[0];
  }

  private get _shownTabs(): readonly BottomViewSubInfoData[] {
    return this.subBtnInfo.filter((tab) => tab.btnVis);
  }

  private _tapped(index: number): void {
    const tab = this._shownTabs[index];
    if (!tab || tab === this._clickSubInfo) return;
    this._guessedUntil = 0;
    const { zhujiemianTab: strip } = this._ui;
    const last = this._clickSubInfo && strip.getCell(this._shownTabs.indexOf(this._clickSubInfo));
    this.onSubViewFun(tab);
    this.freshSubView();
    const now = strip.getCell(index);
    if (last && now && this._clickSubInfo === tab) slideTongue(now.nodes.button, last.x - now.x);
  }

  private _open(info: BottomViewInfo): boolean {
    const { _manager } = info;
    const before = this._man;
    _manager.setCheckOpenBottomVew(this);
    _manager.setCheckCloseBottomVew(this, true);
    _manager.bindBottomView(_manager, { subKey: info._subKey });
    this._isOpeningTab = true;
    const opens = openBound(info);
    this._isOpeningTab = false;
    if (before === _manager) return opens;
    const leaves = opens ? before : _manager;
    leaves?.setCheckCloseBottomVew(this, false);
    if (!opens) return false;
    if (before) this.turnFrom(before);
    this._man = _manager;
    return true;
  }

  /** Beside functions, activities have no window open that would ask. */
  private _askDots(opened: BottomViewSubInfoData): void {
    const types = this._shownTabs.map(({ subKey }) => registry().getShownInfos(this, subKey)[0]?._parmTpl?.type);
    if (registry().getIsActivityBySubKey(opened.subKey)) return;
    this._queries.ask(new Set(types.filter((type) => !!type) as number[]));
  }
}
