/*
 * Plays a scene from its table rows: a notice names it, a loop passes each row to `PlotAction`
 * when its time has come, and a short rest after the last row ends it. `_enterPlotMode` hides the
 * main screen and fades the stage in, and `terminatePlot` must undo all of that, whether the scene
 * ends, is skipped or the map changes.
 */
import type { Sprite } from '#engine';
import { Tween, timer } from '#engine';
import { ManagerBase, TplTable } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { PlotAction } from './PlotAction';
import { PlotCommand } from './PlotCommand';
import { PlotStarts } from './PlotStarts';
import { PlotTpl } from './PlotTpl';
import { actors } from './plotScene';
import { SkipButton } from './SkipButton';

/** Of `AvatarHideType`. */
const HIDE_DRAMA = 1;
/** Ms between two looks at what is due. */
const LOOK = 30;
/** Ms after the last of it. */
const REST = 1000;
/** Ms in which the scene appears. */
const APPEAR = 2000;
const NEVER = -1;

/** Plays scenes on the world map. */
export class PlotManager extends ManagerBase {
  private _plotMode = false;
  private _actions: PlotTpl[] = [];
  private _begin = 0;
  private _quit: SkipButton | null = null;
  private readonly _starts = new PlotStarts((btCGID) => this.sendNotice(PlotCommand.PLAY_PLOT_CG, { btCGID }));

  protected override initManager(): void {
    this.follow({
      [PlotCommand.PLAY_PLOT_CG]: ({ btCGID }: { btCGID: number }) => this._play(btCGID),
      // Whoever stood there is gone.
      switch_stage: () => {
        this.terminatePlot();
        this._starts.watch();
      },
    });
  }

  /** The view glides meanwhile. */
  get plotMode(): boolean {
    return this._plotMode;
  }

  terminatePlot(): void {
    // A change of map calls this even when nothing plays.
    if (!this._plotMode) return;
    this._actions = [];
    PlotAction.focusActorID = 0;
    PlotAction.disposeCreatedCrets();
    PlotAction.killAllAction();
    timer.clearAll(this);
    this._plotMode = false;
    this._quit?.hide();
    // The fade must stop first: a skip within its 2000 ms would otherwise let it overwrite the
    // full alpha set next.
    Tween.clearAll(OrvRender.myStage);
    OrvRender.myStage.alpha = 1;
    OrvRender.myMain.visible = OrvRender.myMain.mouseEnabled = true;
    actors()?.hideSomething({ type: HIDE_DRAMA, bHide: false });
  }

  private _play(id: number): void {
    const rows = TplTable.getTbl(PlotTpl).getTplInfo(id);
    // Without a map there is nothing to see.
    if (!rows || !actors()) return;
    // A copy, because `_check` takes rows out and the table must stay whole for another play.
    this._actions = [...rows];
    this._begin = timer.now;
    // Drops the loop and the pending end of a scene that still plays, or that end would cut this
    // one short.
    timer.clearAll(this);
    this._enterPlotMode();
    timer.loop(LOOK, this, this._check);
  }

  private _enterPlotMode(): void {
    if (this._plotMode) return;
    this._plotMode = true;
    const place = ({ height, width }: Sprite) => ({ x: width - 200, y: height - 93 });
    this._quit ??= new SkipButton(() => this.terminatePlot(), OrvRender.myFloat, place);
    this._quit.show();
    OrvRender.myMain.visible = false;
    OrvRender.logicLeader.handleMapCommand('changeBehave', null);
    actors()?.hideSomething({ type: HIDE_DRAMA, bHide: true });
    OrvRender.myStage.alpha = 0;
    Tween.to(OrvRender.myStage, { alpha: 1 }, APPEAR);
  }

  private _check(): void {
    const passed = timer.now - this._begin;
    // Looks only at the first row, so rows must be sorted by time. At 60 ms, rows at 0, 30 and 90
    // start two in one look. A row at -1 is always due and is dropped without acting.
    while (this._actions.length && this._actions[0].startTime < passed) {
      const row = this._actions.shift()!;
      if (row.startTime !== NEVER) new PlotAction(row).checkStartAction();
      if (!this._actions.length) timer.once(REST, this, this.terminatePlot);
    }
  }
}
