/*
 * Shows the current main task with its goal, progress and rewards, and starts the guides that go
 * with it. The server tells of the task by "9.1" and "9.2"; both replace _info, from which the row
 * of the table and the drawing follow. A tap claims a finished task or leads to where an open one
 * is done.
 */
import { GameAction, ManagerBase, SysRef, TplTable, UIStage } from '#game';
import type { stMainTaskInfo } from '#netData';
import { zhuxianUI } from '#views';
import { MainTaskTpl } from './MainTaskTpl';
import { DONE } from './mainTaskState';

/** A strip in the city for the main tasks, which follow one another from the first stage to the last. */
export class MainTaskManager extends ManagerBase<zhuxianUI> {
  private _info: stMainTaskInfo | null = null;

  constructor() {
    super(zhuxianUI);
  }

  protected override initManager(): void {
    this.follow({ '9.1': this._told, '9.2': this._told });
  }

  override beforeOpen(): boolean {
    // Opens only when the city's entrance has its view, on which the assertions in initPanel rely.
    return !!SysRef.actEntranceManager.uiLoader?.view;
  }

  protected override initPanel(): void {
    const uiStage = SysRef.actEntranceManager.uiLoader!.view!.boxMainTask;
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage, fixUI: true });
    this._ui.on('click', this, this._tapped);
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** The guide of the task as it stands now: how to begin, or what its end has brought. */
  checkGuide(): void {
    const { _info: info, _tpl: tpl } = this;
    // Anything but DONE counts as under way and takes the opening guide.
    const guide = info?.state === DONE ? tpl?.guildEnd : tpl?.guildStart;
    if (guide) SysRef.funcopenManager.checkGuideSys(guide);
  }

  /** Its reward waits. */
  get isDone(): boolean {
    return this._info?.state === DONE;
  }

  /** Null once all are done. */
  private get _tpl(): MainTaskTpl | null {
    // Also null before the first message has come.
    return this._info && TplTable.getTbl(MainTaskTpl).getTplInfo(this._info.taskid);
  }

  private _told(info: stMainTaskInfo): void {
    const last = this._info;
    this._info = info;
    if (this.isOpen) this._render();
    // The first message only sets the state, so logging in starts no guide; a new task or a new
    // state does.
    if (last && (last.taskid !== info.taskid || last.state !== info.state)) this.checkGuide();
  }

  private _render(): void {
    const { _info: info, _tpl: tpl, _ui } = this;
    _ui.visible = tpl !== null;
    if (!info || !tpl) return;
    const isDone = info.state === DONE;
    // Capped at the goal: 7 of 5 is shown as 5/5, and the bar ends at 1.
    const count = Math.min(Number(info.val), tpl.condition);
    _ui.ctnRwd.dataSource = tpl.rwd[0];
    _ui.ctnRwd1.dataSource = tpl.rwd[1] ?? null;
    _ui.ctnRwd1.visible = tpl.rwd.length > 1;
    _ui.labName.text = tpl.name;
    _ui.labGoal.text = tpl.desc;
    _ui.labGet.visible = _ui.imgTipGet.visible = isDone;
    _ui.barGoal.visible = !isDone;
    _ui.barGoal.value = count / tpl.condition;
    _ui.labCount.text = `${count}/${tpl.condition}`;
  }

  private _tapped(): void {
    const { _info: info, _tpl: tpl } = this;
    if (!info || !tpl) return;
    const asked = { taskid: info.taskid };
    if (info.state === DONE) this.sendRpcNotice('9.3', asked);
    else {
      // Tells the server of the tap, then goes where the task is done.
      this.sendRpcNotice('9.39', asked);
      GameAction.doAction(tpl.gameactionID);
    }
  }
}
