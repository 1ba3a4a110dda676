import { GameAction, ManagerBase, ServerDate, StrTools, SysRef, Time, UIStage } from '#game';
import { yugaoUI } from '#views';
import { countdownText } from './countdownText';
import { LimitFuncTpl } from './LimitFuncTpl';
import { UpcomingTpl } from './UpcomingTpl';
import type { Seasons } from './upcomingRules';
import { announcedUntil } from './upcomingRules';

interface Announced {
  readonly row: UpcomingTpl;
  readonly until: number;
}

/** A banner in the city for what begins soon or runs now: of several, what comes to its end first. */
export class UpcomingManager extends ManagerBase<yugaoUI> {
  /** What functions have told of their stages, in ms. */
  private readonly _begins = new Map<string, number>();
  /** The seasons that functions have told of. */
  private readonly _seasons = new Map<number, Seasons>();
  private _shown: Announced | null = null;

  constructor() {
    super(yugaoUI);
  }

  protected override initManager(): void {
    this.followOpen({ funcConditionInited: this.renderPanel, funcConditionChange: this.renderPanel });
  }

  override beforeOpen(): boolean {
    return !!SysRef.actEntranceManager.uiLoader?.view;
  }

  protected override initPanel(): void {
    const uiStage = SysRef.actEntranceManager.uiLoader!.view!.boxYuGao;
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage, fixUI: true });
    this._ui.on('click', this, () => this._shown && GameAction.doAction(this._shown.row.gameAction));
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this.every(1000, this.renderPanel);
  }

  setBeginTimeByFunc(funID: number, stage: number, time: number): void {
    this._begins.set(`${funID}_${stage}`, time);
    if (this.isOpen) this.renderPanel();
  }

  /** The first midnight of the season that runs, when there is one. */
  setSeasons(funID: number, midnights: readonly number[]): void {
    this._setSeasons(funID, { midnights });
  }

  /** A season that rests before its last midnight, at which the next one begins. All in ms. */
  setSeason(funID: number, begin: number, end: number): void {
    const next = new ServerDate(end).startOfDay().addDays(1).ms;
    this._setSeasons(funID, { midnights: [begin, next], end });
  }

  private _setSeasons(funID: number, seasons: Seasons): void {
    this._seasons.set(funID, seasons);
    if (this.isOpen) this.renderPanel();
  }

  /** Each second: what begins meanwhile may end before what is shown. */
  renderPanel(): void {
    const { _ui } = this;
    this._shown = this._next();
    _ui.visible = this._shown !== null;
    if (!this._shown) return;
    const { row, until } = this._shown;
    _ui.imgIcon.skin = LimitFuncTpl.pictureOf(row.funID);
    _ui.labName.text = row.name;
    const text = StrTools.replaceParm(row.content, [countdownText(until - Time.nowMs)]);
    _ui.labContent.innerHTML = StrTools.formatHTML(text, '#EDEEF0', 18);
  }

  private _next(): Announced | null {
    const { now } = Time;
    const monday = now.startOfDay().addDays(-((now.weekday + 6) % 7)).ms;
    const announced = UpcomingTpl.getAll().flatMap((row) => {
      const until = announcedUntil(
        row,
        now.ms,
        monday,
        this._begins.get(`${row.funID}_${row.stage}`),
        this._seasons.get(row.funID),
      );
      return until !== null && SysRef.funcopenManager.sysAvailable(row.funID) ? [{ row, until }] : [];
    });
    return announced.sort((a, b) => a.until - b.until)[0] ?? null;
  }
}
