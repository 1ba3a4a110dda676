/*
 * Joins the table of tasks with the progress that 28.87 tells, and hands the result to the list as
 * `HuntTask` rows. Only that progress is stored; list and dot both read `_tasks`, which is built
 * anew each time. The sub rows of the activity are not tasks here but chests.
 */
import type { ActFrameManager } from '#game';
import { canClaim, SendMsgTools } from '#game';
import type { stSyncMaoxiantaskData } from '#netData';
import { huodongzi63UI } from '#views';
import { ChestTab } from './ChestTab';
import { goalOrder } from './goalOrder';
import { HuntTaskTpl } from './HuntTaskTpl';
import type { HuntTask } from './TaskCell';

/** What there is to do around the marsh during the festival, and chests for so much of it. */
export class HuntTaskAct extends ChestTab<huodongzi63UI> {
  /**
   * Replaced as a whole by each 28.87; until the first one, every task stands at 0 and unclaimed.
   */
  private _states: stSyncMaoxiantaskData['infos'] = [];

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi63UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.87': ({ infos }) => (this._states = infos) });
    this.followOpen({
      '28.87': this.tasksTold,
      '28.88': ({ errcode }) => SendMsgTools.msgByOper('28.88', errcode),
    });
  }

  /** What a chest holds. */
  renderSelectBox({ subID }: { readonly subID: number }): void {
    this.preview(subID);
  }

  protected override get chests() {
    return this._subTpls.map((tpl) => this.stateOf(tpl));
  }

  private get _tasks(): readonly HuntTask[] {
    return HuntTaskTpl.all().map(({ actionID, con, desc, index, rwd }) => {
      // `val1` is matched with the index of the template. With `con` 3, an entry of 4 and 1 is
      // reached and claimed; a task without an entry gets 0 and false.
      const { val2: pro = 0, val3: got = 0 } = this._states.find(({ val1 }) => val1 === index) ?? {};
      return { index, desc, rwd, actionID, con, pro, got: got > 0 };
    });
  }

  protected override renderPanel(): void {
    const { listTask } = this._ui;
    this.showChests();
    // All tasks come from one table, so their own index can serve as `subID` for sorting.
    listTask.array = this._tasks
      .map((task) => ({ task, subID: task.index, isClaimed: task.got, isReached: task.pro >= task.con }))
      .sort(goalOrder)
      .map(({ task }) => task);
  }

  protected override checkTip(): void {
    // Progress stays at the goal after the claim, so `got` has to be checked as well.
    const waits = this._tasks.some(({ con, got, pro }) => pro >= con && !got) || this.chests.some(canClaim);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }
}
