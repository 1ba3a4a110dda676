/*
 * Builds two lists from the table of announced activities, those that begin soon and those that
 * run now, and shows one of them by the chosen tab. Both come from `_list`, which finds a time
 * span for each row and tests it against server time. Spans sent by 123.1 take precedence for the
 * upcoming list. While the panel is open it renders again on 28.4, on a change of tab and once a
 * minute, so that the times keep up.
 */
import { ActivityMainTpl, ManagerBase, MyLogicData, ServerDate, SysRef, TimerServer, TplTable } from '#game';
import type { pbEventAhead } from '#netData';
import { huodongyugaoUI } from '#views';
import type { Announced } from './ActivityNoticeCell';
import { ActivityNoticeTpl } from './ActivityNoticeTpl';
import type { Span } from './announced';
import { isAhead, isOn, spanOf } from './announced';
import { isTooYoungFor } from './BegunEvents';
import { HeldEntries } from './HeldEntries';

const UPCOMING = 1;
const CURRENT = 2;
const MINUTE = 60_000;

/** Tells which activities begin soon, and which run now. */
export class ActivityNoticeManager extends ManagerBase<huodongyugaoUI> {
  /** Whose next run the server has told of, by main entry. */
  private _next: ReadonlyMap<number, Span> = new Map();

  constructor() {
    super(huodongyugaoUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.29': this.closeMe,
      '123.1': ({ events }) => {
        // The server sends seconds, while spans are compared with `srvSysMS` in milliseconds.
        const spanOfRun = ({ begintime, endtime }: pbEventAhead): Span => ({
          start: begintime * 1000,
          end: endtime * 1000,
        });
        this._next = new Map(events.map((event) => [event.mainid, spanOfRun(event)]));
      },
    });
    this.followOpen({ '28.4': this._render });
  }

  open(_params: object = {}): void {
    this.openMe();
  }

  /** Those that begin soon. */
  getShowList(): readonly Announced[] {
    return this._list(UPCOMING);
  }

  /** Those that run; what the player is too young for comes last. */
  getCurrActList(): readonly Announced[] {
    const running = this._list(CURRENT).filter(
      // Newcomers don't have what was half over when they came.
      ({ defLv, mainTpl }) =>
        defLv
          ? HeldEntries.getMe().rows.includes(mainTpl)
          : SysRef.bottomViewManager.showActivityViewByMainID(mainTpl.mainID, false),
    );
    // False counts as 0 and true as 1, so entries open to the player come first. The sort is
    // stable and keeps the order by start within both groups.
    return running.toSorted((a, b) => Number(a.defLv) - Number(b.defLv));
  }

  protected override initPanel(): void {
    this._ui.tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    const { tabType } = this._ui;
    tabType.visible = this.getShowList().length > 0;
    // With nothing upcoming the tabs are hidden and index 1, the running ones, is shown.
    tabType.selectedIndex = tabType.visible ? 0 : 1;
    this._render();
    this.every(MINUTE, this._render);
  }

  private _render(): void {
    const { listAct, tabType } = this._ui;
    listAct.array = tabType.selectedIndex === 0 ? this.getShowList() : this.getCurrActList();
  }

  private _list(type: number): readonly Announced[] {
    const { openSrvDay: day, openSrvSec, srvSysMS: now } = MyLogicData.data;
    // The opening time is cut to the start of its day before spans are reckoned from it.
    const age = { day, opened: new ServerDate(openSrvSec * 1000).startOfDay().ms };
    return TplTable.getTbl(ActivityNoticeTpl)
      .getFlattenList()
      .flatMap((tpl) => {
        const mainTpl = ActivityMainTpl.queryByID(tpl.mainId);
        // Only the upcoming list looks at the next run; the current one goes by the span from the
        // table.
        const next = type === UPCOMING ? this._next.get(tpl.mainId) : null;
        const span = mainTpl && (next ?? spanOf(mainTpl, age, dateOf));
        // Some come again after their first run.
        const runs = () =>
          SysRef.bottomViewManager.activities.isRunning(mainTpl!) || HeldEntries.getMe().rows.includes(mainTpl!);
        // A row without a main entry has no span and is dropped here, so `runs` is only called
        // when `mainTpl` exists. Outside its span an activity still counts as current if it is
        // running or held.
        const shows = span && (type === UPCOMING ? isAhead(span, tpl.showBeginTime, now) : isOn(span, now) || runs());
        return shows ? [{ type, tpl, mainTpl, ...span, defLv: isTooYoungFor(mainTpl) }] : [];
      })
      .sort((a, b) => a.start - b.start || a.tpl.order - b.tpl.order);
  }
}

/** "2026-12-24" or "2026/12/24 10:00:00". */
function dateOf(text: string): number {
  // "2026/12/24 10:30:00" splits into 2026, 12, 24, 10, 30 and 0; the time adds 630 minutes to the
  // day, and seconds are ignored. A text without a time means the start of the day.
  const [year, month, day, hour = 0, minute = 0] = text.split(/\D+/).map(Number);
  return TimerServer.getTimeByDay([year, month, day]) + (hour * 60 + minute) * 60_000;
}
