/*
 * Lists the tasks of the event with their state and keeps the red dot in step with them. Opening
 * jumps to this view, and drawing it takes the states from the running event through
 * NianMonsterTools rather than from what openPanel stored. New states rebuild the rows, and a task
 * that cannot be claimed leads on through leave.
 */
import type { ActFrameManager } from '#game';
import { ActivityImpl, canClaim, GameAction, NianMonsterTools, taskRows } from '#game';
import type { pbNianMonsterTask } from '#netData';
import { huodongboss1UI } from '#views';

const BEAST = 113;

/** What is to be done before the year is over. */
export class NianMonsterTask extends ActivityImpl<huodongboss1UI> {
  private _taskArr: readonly pbNianMonsterTask[] = [];

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongboss1UI);
  }

  get type(): number {
    return NianMonsterTools.Type.NIANMONSTER;
  }

  openPanel(states: readonly pbNianMonsterTask[]): void {
    this._taskArr = states;
    this.Master.jumpToBottomView(this.MAIN_TYPE, this.SUB_TYPE);
  }

  protected override renderPanel(): void {
    this.refreshTask(NianMonsterTools.getTaskArr(this.type));
    this.showTaskItem();
  }

  refreshTask(states: readonly pbNianMonsterTask[], isNeedSort = true): void {
    this._taskArr = states;
    const rows = taskRows(NianMonsterTools.queryTaskTpls(this.type), this._taskArr, this.type, isNeedSort);
    if (this.isOpen) this._ui.listTask.array = rows;
    // Runs while closed, too: the rows are built either way, and an index of -1 from findIndex
    // turns the dot off.
    NianMonsterTools.refreshReddot(this.type, rows.findIndex(canClaim));
  }

  /** How many of what the first task brings the player has. */
  showTaskItem(): void {
    const [first] = this._ui.listTask.array;
    // parseInt stops at the first character that is no digit, so "1001,5" gives 1001.
    if (first) this._ui.itemCount.id = Number.parseInt(first.tpl.rwd, 10);
  }

  leave(skipId: number): void {
    if (!skipId) {
      this.Master.jumpToBottomView(this.MAIN_TYPE, BEAST);
      return;
    }
    GameAction.doAction(skipId);
  }
}
