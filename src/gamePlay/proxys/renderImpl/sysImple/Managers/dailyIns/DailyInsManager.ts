/*
 * Shows the daily dungeons as tabs with the difficulties of the chosen one, and sends "7.18" for
 * battles and sweeps alike. "7.17" fills _info by dungeon type; tabs, rows, buttons and dots are
 * worked out from it together with the template rows and the player's level and power. Requests go
 * through _ask, which first copies _info to _preInfo, so that DailyInsField can tell a first win
 * from a sweep.
 */
import { pointer } from '#engine';
import type { Asked, LeftToday } from '#game';
import {
  CoinType,
  IconGrid,
  IntroPanel,
  ManagerBase,
  MessageBox,
  MyLogicData,
  neighboursOf,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
  WealthType,
} from '#game';
import type { stSyncDailyInsData } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { fuben1UI } from '#views';
import type { Difficulty } from './DailyInsCell';
import { opensAt } from './DailyInsCell';
import type { InsTab } from './DailyInsTab';
import { DailyInsTpl } from './DailyInsTpl';

const FUNCTION = 12;
const RULES = 65214000; // 1. 每个副本的难度逐级通关，每级只需打一次。 2. 通关后每天可以扫荡最高难度…
/** VIP levels add so many bought tries. */
const VIP_TRIES = 5;
const SIZE = 22;
const FREE_LEFT = 2260; // 免费次数：&2&
const LEFT = 2261; // 剩余次数：&2&
const BOTH = 2263; // 将使用&0&次免费次数和&1&次购买次数，花费&2&，确定扫荡吗？
const BOUGHT = 2264; // 将购买&0&次扫荡，花费&1&，确定吗？
const FREE = 2265; // 将使用&0&次免费次数，确定扫荡吗？
const CHALLENGE = 1517; // 挑战
const NONE = -1;
/** Difficulties come into the list by so many. */
const BLOCK = 5;
/** Red dots of older screens. */
const OLD_DOTS = [11, 12000];

/** What a dungeon has seen so far, and today. */
interface Progress {
  /**
   * Highest difficulty won; 0 when none is.
   */
  readonly level: number;
  /**
   * Tries used today, not those left; the same holds for buy.
   */
  readonly free: number;
  readonly buy: number;
}
/**
 * Stands in for a dungeon that no sync has named yet.
 */
const NOTHING: Progress = { level: 0, free: 0, buy: 0 };

const neighbours = neighboursOf<{
  readonly loopDailyIns?: { getExtraCountByLoop(): number };
  readonly riftManager?: ManagerBase;
}>();

/** Daily dungeons: each difficulty is won once, the highest one then swept every day. */
export class DailyInsManager extends ManagerBase<fuben1UI> {
  static override readonly FUN_ID = FUNCTION;
  private readonly _info = new Map<number, Progress>();
  /** As it was when the player last asked for a battle or a sweep: the result may come after what it has changed. */
  private _preInfo = new Map<number, Progress>();
  /**
   * Index into DailyInsTpl.types, not a dungeon's type.
   */
  private _tab = 0;
  /** The difficulty that the list has led to. */
  private _best = NONE;

  constructor() {
    super(fuben1UI);
  }

  protected override initManager(): void {
    this.follow({
      '7.17': this._synced,
      '2.47': this.checkTip,
      vipLevChange: this.checkTip,
      masterLevelChange: this.checkTip,
    });
    SendMsgTools.addOperMsgHandler('7.18', () => this.isOpen && this._render());
    SysRef.trainingManager.registerSysMan(FUNCTION, this, RDType.DAILY_INS);
  }

  /** Free tries of the dungeons that the player has reached. */
  get leftToday(): LeftToday {
    // Closed dungeons count in neither number. Two open ones with 2 free tries each, one try used,
    // give 3 left of 4.
    const open = DailyInsTpl.types.filter((row) => !this._closed(row));
    return {
      left: open.reduce((sum, row) => sum + Math.max(0, this._freeLeft(row)), 0),
      all: open.reduce((sum, { freeTime }) => sum + freeTime, 0),
    };
  }

  /** Opens the tab of a dungeon; a message says why not. */
  openByType(type: number): boolean {
    const index = this.getInsIndex(type);
    const row = DailyInsTpl.types[index];
    // An unknown type gives a single space: trimmed it is empty, so no message appears, but it
    // still counts as closed and opens nothing.
    const closed = row ? this._closed(row) : ' ';
    if (closed.trim()) SendMsgTools.message(closed);
    if (closed) return false;
    // Set before openMe, since afterOpen draws the tab that stands here.
    this._tab = index;
    return this.openMe();
  }

  getInsIndex(type: number): number {
    return DailyInsTpl.types.findIndex((row) => row.type === type);
  }

  /** Whether a battle was won before the last one. */
  hasPassed(insid: number): boolean {
    const row = DailyInsTpl.types.flatMap(({ type }) => DailyInsTpl.ofType(type)).find(({ insID }) => insID === insid);
    // With 3 won before the request, a result for difficulty 4 is a first win, one for 3 a sweep.
    return !!row && row.diff <= (this._preInfo.get(row.type)?.level ?? 0);
  }

  updatePreInfo(): void {
    // Needs a map of its own because _synced writes into _info. The entries can be shared: they
    // are replaced, never changed.
    this._preInfo = new Map(this._info);
  }

  override beforeOpen(): boolean {
    return super.beforeOpen() && !SysRef.dailyInsField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    for (const friend of [SysRef.trainingManager, neighbours.riftManager])
      if (friend) UIStage.getMe().setFriend(this, friend);
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnChlg.on('click', this, this._challenge);
    _ui.btnAuto.on('click', this, this.autoChlg);
    _ui.btnFree.on('click', this, this.autoChlg2);
    _ui.tabIns.on('select', this, this._turn);
    _ui.listIns.on('select', this, this._choose);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const row = DailyInsTpl.types[this._tab];
    // Falls back to the first tab. A missing row is left as it is, for _render to report.
    if (row && this._closed(row)) this._tab = 0;
    // Forgetting the last best row makes _render scroll to it again.
    this._best = NONE;
    this._render();
  }

  // --- Tabs
  private _turn(index: number): void {
    const row = DailyInsTpl.types[index];
    // NONE finds no row, so clearing the selection below cannot cause another redraw, even if it
    // raises "select".
    if (!row) return;
    const closed = this._closed(row);
    if (closed) SendMsgTools.message(closed);
    else this._tab = index;
    // The mark on the chosen tab comes from the row's own selected, not from the list.
    this._ui.tabIns.selectedIndex = NONE;
    this._best = NONE;
    this._render();
  }

  private _tabOf(row: DailyInsTpl, index: number): InsTab {
    const closed = this._closed(row);
    // Measured by the dungeon's first row, so the dot asks for the power of that one, not of the
    // next difficulty.
    const isStrong = MyLogicData.getCP() >= row.chlgCP;
    return {
      type: row.type,
      name: row.tabName,
      icon: row.tabIcon,
      closed,
      selected: index === this._tab,
      dot: !closed && isStrong && this._freeLeft(row) > 0,
    };
  }

  /** The words of what keeps a dungeon closed. */
  private _closed({ enterLev, openDay }: DailyInsTpl): string {
    // openDay 6 keeps the dungeon closed through day 6 and opens it on day 7. The day is checked
    // first, so it is named even if the level is too low as well.
    if (openDay + 1 > MyLogicData.data.openSrvDay) return StrTools.getLocalText(Texts.OPENS_ON_DAY, [openDay + 1]);
    return MyLogicData.getLevel() < enterLev ? StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [enterLev]) : '';
  }

  // --- The dungeon shown
  private get _type(): DailyInsTpl {
    return DailyInsTpl.types[this._tab];
  }
  private _progress(type = this._type.type): Progress {
    return this._info.get(type) ?? NOTHING;
  }
  private _freeLeft({ freeTime, type }: DailyInsTpl): number {
    // May fall below 0; callers clamp it or ask whether it is above 0.
    return freeTime - this._progress(type).free;
  }
  private get _boughtLeft(): number {
    return Math.max(0, SysRef.othersManager.getVIPTimeByType(VIP_TRIES) - this._progress().buy);
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { types } = DailyInsTpl;
    // _type would be undefined from here on, and reading its fields would throw.
    if (!types[this._tab]) {
      this._reportMissing();
      return;
    }
    const tabs = types.map((row, i) => this._tabOf(row, i));
    _ui.tabIns.array = tabs;
    const { buy, level } = this._progress();
    const free = Math.max(0, this._freeLeft(this._type));
    // Bought tries are shown once the free ones are used up: 2 free and 5 to buy show 2, then 0
    // free shows 5.
    const left = free || this._boughtLeft;
    _ui.imgAdptBg.skin = `ui/common/${this._type.res}`;
    _ui.labTitle.text = this._type.insName;
    _ui.htmlTime.innerHTML = StrTools.formatHTML(
      StrTools.getLocalText(free || !MyLogicData.VipLev ? FREE_LEFT : LEFT, [SIZE, SIZE, left, SIZE]),
      '#242424',
      SIZE,
    );
    // With no difficulty won there is nothing to sweep, whatever tries are left.
    _ui.btnFree.disabled = !free || !level;
    _ui.btnAuto.disabled = !left || !level;
    const power = MyLogicData.getCP();
    // Rows have to run from difficulty 1 upwards without gaps: rows[level] is taken as the next
    // one below, and _priceOf finds the last one won at level - 1.
    const rows = DailyInsTpl.ofType(this._type.type).map((tpl) => {
      const isOpen = MyLogicData.getLevel() >= tpl.enterLev;
      const isStrong = power >= tpl.chlgCP;
      return { tpl, pass: tpl.diff <= level, next: tpl.diff === level + 1, isOpen, isStrong, buys: buy, free };
    });
    // With 3 won, index 3 is best if the player has the level and power for it, otherwise index 2.
    // If nothing fits, -1 is lifted to 0.
    const best = Math.max(
      0,
      rows.findLastIndex(({ isOpen, isStrong, next, pass }) => pass || (next && isOpen && isStrong)),
    );
    // Level 3 shows 5 rows and level 5 shows 10, so the next difficulty is in the list as long as
    // there is one.
    const shown = rows.slice(0, BLOCK * (Math.floor(level / BLOCK) + 1));
    _ui.listIns.array = shown.map((row, i): Difficulty => ({ ...row, commend: i === best }));
    // Scrolls when the best row has changed, so a mere sync leaves the list where the player has
    // moved it. One row above stays in view.
    if (best !== this._best) _ui.listIns.scrollTo(Math.max(0, best - 1));
    this._best = best;
    // Undefined once all are won, which hides the button. A low level disables it, a lack of power
    // does not.
    const next = rows[level];
    _ui.btnChlg.visible = !!next;
    _ui.btnChlg.disabled = !next?.isOpen;
    _ui.btnChlg.label = next && !next.isOpen ? opensAt(next.tpl) : StrTools.getLocalText(CHALLENGE);
    // No dot on a button that leads nowhere yet.
    _ui.imgTipAll.visible = !!next?.isOpen && tabs.some(({ dot }) => dot);
  }

  /** The table lacks the dungeon of this tab. */
  private _reportMissing(): void {
    const { types } = DailyInsTpl;
    // _info is spread into pairs because JSON.stringify turns a Map into {}.
    const values = {
      data: types[this._tab],
      _info: [...this._info],
      _chlgTimes: types,
      '_ui.tabIns.array': this._ui.tabIns.array,
    };
    const lines = [
      'DailyInsManager.renderPanel 错误日志:',
      `_ui.tabIns.selectedIndex : ${this._tab}`,
      ...Object.entries(values).map(([name, value]) => `[${name}]${JSON.stringify(value)}`),
    ];
    NetUtils.submitErrorInfo(lines.join('\n'));
    NetUtils.submitErrorImage('DailyInsManager');
  }

  private _choose(index: number): void {
    const row = this._ui.listIns.array[index];
    if (!row) return;
    this._ui.listIns.selectedIndex = NONE;
    // A tap that a reward icon answers must not start a battle as well.
    if (row.next && row.isOpen && !IconGrid.answers(pointer.tapped)) this._challenge();
  }

  private _challenge(): void {
    // Fixed before the field runs the callback, so a sync in between cannot change what is asked
    // for.
    const asked = { nType: this._type.type, nLevel: this._progress().level + 1, num: 1 };
    SysRef.dailyInsField.open2Combat = true;
    SysRef.dailyInsField.challenge(() => this._ask(asked));
  }

  // --- Sweeps
  /** All tries that are left, also those that cost jade. */
  autoChlg(): void {
    const free = Math.max(0, this._freeLeft(this._type));
    const bought = this._boughtLeft;
    const cost = this._priceOf(bought);
    const words = `${cost}${CoinType.getCoinName(WealthType.YB)}`;
    const { getLocalText } = StrTools;
    // The last wording serves when nothing is to be bought.
    const text =
      free && bought
        ? getLocalText(BOTH, [free, bought, words])
        : bought
          ? getLocalText(BOUGHT, [bought, words])
          : getLocalText(FREE, [free]);
    // The price may be another one by now.
    const sweep = (): void => {
      // Prices the same number of tries again; if that differs from what the player agreed to, the
      // question is put anew with the current price.
      if (this._priceOf(bought) !== cost) this.autoChlg();
      else if (!MyLogicData.isNotEnough([{ id: WealthType.YB, count: cost }], true)) this._sweep(free + bought, bought);
    };
    MessageBox.showMsg(text, sweep);
  }

  private _priceOf(tries: number): number {
    // Level 0 looks at index -1, finds no row and costs nothing. A price of 5 for 3 tries at a
    // factor of 0.5 is 7.5, rounded to 8.
    const { price = 0 } = DailyInsTpl.ofType(this._type.type)[this._progress().level - 1] ?? {};
    // Nobody pays a part of a jade.
    return Math.round(price * tries * (neighbours.loopDailyIns?.getExtraCountByLoop() ?? 1));
  }

  autoChlg2(): void {
    // Sends bought as 0: the player has agreed to no payment here.
    this._sweep(Math.max(0, this._freeLeft(this._type)));
  }

  private _sweep(num: number, bought = 0): void {
    // The level is the highest one won, where a battle asks for one more; "7.18" has no other mark
    // to tell the two apart.
    this._ask({ nType: this._type.type, nLevel: this._progress().level, num, bought });
  }

  private _ask(asked: Partial<Asked<'7.18'>>): void {
    // Has to come before the request, or the snapshot might already hold its outcome.
    this.updatePreInfo();
    this.sendRpcNotice('7.18', asked);
  }

  checkTip(): void {
    if (!SysRef.funcopenManager.sysAvailable(FUNCTION)) return;
    const power = MyLogicData.getCP();
    // The same three conditions as the dot on a tab, here for any dungeon.
    const isDue = DailyInsTpl.types.some((row) => !this._closed(row) && row.chlgCP <= power && this._freeLeft(row) > 0);
    for (const dot of [RDType.INS, RDType.DAILY_INS, ...OLD_DOTS]) RDBinder.invite(this, dot, isDue);
  }

  private _synced({ datas }: stSyncDailyInsData): void {
    // Dungeons that the message does not name keep what they had.
    for (const { nBuy: buy, nFree: free, nLevel: level, nType } of datas) this._info.set(nType, { buy, free, level });
    // The first sync also fills the snapshot, so a result that comes before any request is not
    // taken for a first win.
    if (!this._preInfo.size) this.updatePreInfo();
    this._render();
    this.checkTip();
  }
}
