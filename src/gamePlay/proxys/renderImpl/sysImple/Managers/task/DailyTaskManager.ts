/*
 * Shows the tasks of the day, those of the week and the achievements in one window, and keeps the
 * red dots for them. Messages "9.12" and "9.45" go into the one TaskBook, after which _changed
 * redraws the open window and works out the dots, also while it is closed. Claims are only sent;
 * what is shown changes when the server tells of it. The field _tab ties the parts together: it is
 * the tab in sight and, before opening, the one to open on.
 */
import { timer } from '#engine';
import {
  canClaim,
  GamePlayTpl,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SendMsgTools,
  SysRef,
  UIStage,
} from '#game';
import type { stAchievementInfo } from '#netData';
import { dailyTaskUI } from '#views';
import type { Span, TaskEntry } from './TaskBook';
import { inOrder, TaskBook } from './TaskBook';
import { claim } from './TaskBox';
import type { TaskRwdBox } from './TaskRwdBox';

const ACHI_LEV = 10;
const NEEDS_LEVEL = 2456; // 达到&0&级开放成就
const DOUBLES = 544; // 每日课业看广告双倍领取的次数
/**
 * The number of the tab only. In the book's tasks, 2 is the span for streaming, so _tab may serve
 * as a span just when it is 0 or 1.
 */
const ACHIEVEMENTS = 2;
/** Ms after the start, when all that tasks count is there. */
const FIRST_TIP = 1500;

/** Daily and weekly tasks, and achievements. It keeps how far the player has come with these for all features that count them. */
export class DailyTaskManager extends ManagerBase<dailyTaskUI> {
  static override readonly FUN_ID = 22;
  /**
   * By nIndex as the server sent them, so that getAchInfo can also answer for achievements that
   * the book doesn't list.
   */
  private readonly _achievements = new Map<number, stAchievementInfo>();
  // Made when the tables are there.
  private _made: TaskBook | null = null;
  private _tab = 0;

  constructor() {
    super(dailyTaskUI);
  }

  protected override initManager(): void {
    this.follow({
      '9.12': (tasks) => this._changed(() => this._book.sync(tasks)),
      '9.45': ({ infos }) => {
        // Stored before the call to updateActInfo, so that whoever reacts to it reads the new
        // values.
        for (const info of infos) this._achievements.set(info.nIndex, info);
        this._changed(() => this._book.syncAchievements(infos));
        SysRef.sendCall('updateActInfo', null);
      },
      baseLoadingOk: () => timer.once(FIRST_TIP, this, this.checkTip),
      // No data changes, but reaching ACHI_LEV can light the dot of the achievements.
      masterLevelChange: () => this._changed(),
    });
  }

  /** 0 is the day, 1 the week, 2 are achievements. */
  openByType(tab: number): void {
    if (this.isOpen) this._ui.tabType.selectedIndex = tab;
    else {
      // Set before openMe, because afterOpen reads it. A refused tab opens the day instead, after
      // the message about the level.
      this._tab = this._allows(tab) ? tab : 0;
      this.openMe();
    }
  }

  /** Tasks of the week lead to those of the day. */
  override openFirstPage(): boolean {
    if (this.isOpen) this._ui.tabType.selectedIndex = 0;
    return super.openFirstPage();
  }

  getAchInfo(nIndex: number): stAchievementInfo {
    // One that the server has not told of counts as not begun.
    return this._achievements.get(nIndex) ?? { nIndex, nVal: 0, nLog: 0 };
  }

  getDailyTask(type: string): TaskEntry | null {
    return this._book.tasks[0].get(type) ?? null;
  }

  /** What is paid for while the player streams. */
  get liveTasks(): readonly TaskEntry[] {
    // Span 2 of the book, which has no tab in this window.
    return inOrder(this._book.tasks[2].values());
  }

  /** Rewards that advertisements can still double today. */
  get leftCnt(): number {
    return GamePlayTpl.queryValueByID(DOUBLES) - this._book.doubled;
  }

  /** Shows what a chest holds. */
  renderSelectBox(box: TaskRwdBox): void {
    const { boxTip, listTip } = this._ui;
    const items = box.dataSource.tpl.showItem;
    listTip.array = items;
    const { x } = box.localToGlobal(box.width / 2, 0);
    const wide = items.length * 92 + 30;
    boxTip.width = wide;
    // Centres the tip over the chest but keeps it between 36 and 714. Three items make it 3 * 92 +
    // 30 = 306 wide: a chest at 100 would give -53, so it starts at 36; one at 600 would give 447,
    // so it starts at 408.
    boxTip.x = Math.min(Math.max(36, boxTip.parent!.globalToLocal(x, 0).x - wide / 2), 714 - wide);
    boxTip.visible = true;
  }

  checkTip(): void {
    // The dots stay as they are while the function is closed.
    if (!SysRef.funcopenManager.sysAvailable(this.FUN_ID)) return;
    const { _book: book } = this;
    const isOpen = (id: number): boolean => SysRef.funcopenManager.sysAvailable(id);
    const achievements = MyLogicData.getLevel() >= ACHI_LEV && book.achievements(isOpen).some(canClaim);
    const tips = [book.hasTask(0), book.hasTask(1), achievements];
    // The dots are not numbered like the tabs: the week has TAB_3 and the achievements have TAB_2.
    // This order must match that of tips.
    for (const [i, id] of [RDType.DAILY_TASK_TAB_1, RDType.DAILY_TASK_TAB_3, RDType.DAILY_TASK_TAB_2].entries())
      RDBinder.sendTip(this, id, tips[i]);
    RDBinder.sendTip(this, RDType.DAILY_TASK, tips.includes(true));
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    RDBinder.bindRD(_ui.imgTipDay, RDType.DAILY_TASK_TAB_1);
    RDBinder.bindRD(_ui.imgTipWeek, RDType.DAILY_TASK_TAB_3);
    RDBinder.bindRD(_ui.imgTipAch, RDType.DAILY_TASK_TAB_2);
    _ui.tabType.on('select', this, this._select);
    _ui.btnAll.on('click', this, this._claimAll);
    // Clicks from the whole panel arrive here; one on btnRwd1 leaves the tip as it is.
    _ui.on('click', this, ({ target }) => {
      if (target.name !== 'btnRwd1') _ui.boxTip.visible = false;
    });
  }

  protected override afterOpen(): void {
    this._ui.boxTip.visible = false;
    this._ui.tabType.selectedIndex = this._tab;
    // Needed besides the line above: _tab already has that value, so _select would return without
    // drawing.
    this._render();
  }

  protected override afterClose(): void {
    // The next opening starts with the day, unless openByType asks for another tab.
    this._tab = 0;
  }

  private get _book(): TaskBook {
    // Built at first use, since the constructor of TaskBook reads the tables.
    this._made ??= new TaskBook();
    return this._made;
  }

  /** Says what is missing if not. */
  private _allows(tab: number): boolean {
    if (tab !== ACHIEVEMENTS || MyLogicData.getLevel() >= ACHI_LEV) return true;
    SendMsgTools.messageLocalText(NEEDS_LEVEL, [ACHI_LEV]);
    return false;
  }

  private _select(tab: number): void {
    if (tab < 0 || tab === this._tab) return;
    if (!this._allows(tab)) {
      // Puts the mark back on the old tab. Should this select again, the check at the top ends it,
      // as tab then equals _tab.
      this._ui.tabType.selectedIndex = this._tab;
      return;
    }
    this._tab = tab;
    this._ui.boxTip.visible = false;
    this._render();
  }

  /** The tasks in sight with the chests that these open, or all links of all chains. */
  private _claimAll(): void {
    if (this._tab === ACHIEVEMENTS) {
      for (const link of this._book.earned((id) => SysRef.funcopenManager.sysAvailable(id))) claim(link);
      return;
    }
    const span = this._tab as Span;
    const tasks = [...this._book.tasks[span].values()].filter(canClaim);
    const chests = this._book.chests(span);
    // The points that the claims below will bring; the book doesn't have them until the server
    // answers.
    const more = tasks.reduce((sum, { tpl }) => sum + tpl.liveless, 0);
    for (const task of tasks) claim(task);
    // One message asks for all chests of the span. With 40 points and two tasks worth 10 each, a
    // chest at 60 counts as reached, since 40 + 20 >= 60.
    if (chests.some(({ hasGet, tpl }) => !hasGet && this._book.points(span) + more >= tpl.liveless))
      this.sendRpcNotice('9.13', { tasktype: span });
  }

  private _changed(change?: () => void): void {
    change?.();
    if (this.isOpen) this._render();
    this.checkTip();
  }

  private _render(): void {
    const { _book: book, _tab: tab, _ui } = this;
    const isTasks = tab !== ACHIEVEMENTS;
    _ui.boxPoint.visible = isTasks;
    _ui.boxAch.visible = !isTasks;
    if (isTasks) {
      const span = tab as Span;
      const chests = book.chests(span);
      // The last chest marks the full bar: 50 points of 100 fill half, and 130 stay at 1. Without
      // chests 1 avoids a division by undefined.
      const most = chests.at(-1)?.tpl.liveless ?? 1;
      _ui.listTask.array = inOrder(book.tasks[span].values());
      _ui.listBox.array = chests;
      _ui.labPoint.text = `${book.points(span)}`;
      _ui.barPoint.value = Math.min(1, book.points(span) / most);
      _ui.btnAll.disabled = !book.hasTask(span);
      return;
    }
    _ui.listTask.array = inOrder(book.achievements((id) => SysRef.funcopenManager.sysAvailable(id)));
    _ui.labAch.text = `${book.reached}`;
    _ui.btnAll.disabled = !_ui.listTask.array.some(canClaim);
  }
}
