import {
  GamePlayTpl,
  ManagerBase,
  MyLogicData,
  Period,
  RDBinder,
  restOfPeriod,
  SysRef,
  Time,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { pbLimitShopInfo } from '#netData';
import { xiangoushangchengUI } from '#views';
import type { LimitPack } from './LimitShopCell';
import { LimitShopCmd } from './LimitShopCmd';
import { LimitShopTpl } from './LimitShopTpl';

const FUN_ID = 56;
/** The server's age above which the day's free pack lights the dots. */
const DOT_FROM = 357; // 开服第几天之后每日礼包才有红点
/** Red dots of the tab, the frame and the city's button. */
const Dot = { TAB: 311, FRAME: 3, CITY: 303 } as const;
/** The red dot of the first period; the others follow. */
const PERIODS = 312;
/** The red dot of its tab here. */
const OWN_TABS = 432;
const CITY_BUTTON = 2;
const tabs: Readonly<Record<string, number>> = { oneday: 0, week: 1, limitmonth: 2 };

/** Packs that are sold so often a day, a week or a month; one of each is free. */
export class LimitShopManager extends ManagerBase<xiangoushangchengUI> {
  /** Null until the server has told how often each pack was taken. */
  private _infos: ReadonlyMap<number, number> | null = null;
  /** Of the day, the week and the month. */
  private readonly _freeType = [-1, -2, -3];
  private _tag = '';
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(xiangoushangchengUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      [LimitShopCmd.RET_LIMITSHOP_INFO]: this.updateNotice,
      '28.29': this._changed,
      vipLevChange: this.checkTips,
      funcConditionInited: this.checkTips,
    });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUN_ID);
  }

  /** Opens a period, now and whenever it is opened later: "oneday", "week" or "limitmonth". */
  openByTag(tag: string): void {
    this._tag = tag;
    this.openMe();
  }

  openByIndex(index: number): void {
    this.openByTag(Object.keys(tabs)[index]);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabType.selectedLabelBold = true;
    for (const [i, dot] of [_ui.imgDayTip, _ui.imgWeekTip, _ui.imgMonthTip].entries())
      RDBinder.bindRD(dot, OWN_TABS + i);
    _ui.tabType.on('select', this, this.renderPanel);
    // The free packs hold its chips.
    _ui.btnChips.on('click', this, () => SysRef.jingXuanShopManager.openMe());
    this._timer.timerListener = (rest) => (_ui.labTime.text = rest ? TimerServer.getDownStrBySec2(rest) : '');
  }

  protected override afterOpen(): void {
    const { tabType } = this._ui;
    tabType.selectedIndex = tabs[this._tag] ?? tabType.selectedIndex;
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const period = this._ui.tabType.selectedIndex + 1;
    this._ui.listItem.array = this._packs.filter(({ type }) => type === period);
    this._timer.startCount(this._restOf(period));
  }

  checkTips(): void {
    const day = MyLogicData.data.openSrvDay;
    if (!day) return;
    if (this._infos)
      for (const { nrechargeid, type } of this._open) if (nrechargeid < 0) this._freeType[type - 1] = nrechargeid;
    const isLate = day > GamePlayTpl.queryValueByID(DOT_FROM);
    const lit = this._freeType.map(
      (id, i) => !!this._infos && !this._infos.get(id) && (i + 1 !== Period.DAY || isLate),
    );
    for (const dot of [Dot.TAB, Dot.FRAME, Dot.CITY]) RDBinder.sendTip(this, dot, lit.includes(true));
    for (const [i, on] of lit.entries()) {
      RDBinder.sendTip(this, PERIODS + i, on);
      RDBinder.sendTip(this, OWN_TABS + i, on);
    }
    SysRef.actEntranceManager.setBtnState(CITY_BUTTON, true, this);
  }

  private updateNotice({ infos }: pbLimitShopInfo): void {
    this._infos = new Map(infos.map(({ nrechargeid, ntimes }) => [nrechargeid, ntimes]));
    this._changed();
  }

  private _changed(): void {
    this.renderPanel();
    this.checkTips();
  }

  private get _open(): readonly LimitShopTpl[] {
    return LimitShopTpl.all.filter((row) => row.isOpen(MyLogicData.data.openSrvDay));
  }

  /** Ms until there are others: the next period brings them, or the server's age. */
  private _restOf(period: number): number {
    const { now } = Time;
    const ends = this._open
      .filter(({ type }) => type === period)
      .flatMap(({ openTime: [, until] }) => (until === -1 ? [] : until - MyLogicData.data.openSrvDay))
      .map((days) => now.startOfDay().addDays(days).ms - now.ms);
    return Math.min(restOfPeriod(period), ...ends);
  }

  /** What can still be had comes first. */
  private get _packs(): LimitPack[] {
    return this._open
      .filter(({ hideGroup }) => !hideGroup)
      .map(({ count, nrechargeid, price, reward, title, type }) => ({
        count,
        nrechargeid,
        price,
        reward,
        type,
        desc: title,
        limit: this._infos?.get(nrechargeid) ?? 0,
      }))
      .sort((a, b) => Number(a.limit >= a.count) - Number(b.limit >= b.count));
  }
}
