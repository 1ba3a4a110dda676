/*
 * Joins tasks from three sources into one list of `FestTask`: things used up, tasks of the day and
 * rows of this activity. Only the used amounts are stored here, as 28.79 tells them; tasks and
 * chests are worked out anew at each read, so that the list and the dot follow the same state. Sub
 * rows are split by their type into tasks and chests.
 */
import { timer } from '#engine';
import type { ActFrameManager } from '#game';
import { canClaim, SendMsgTools, SysRef } from '#game';
import type { stSyncConsumeTaskData } from '#netData';
import { huodongzi57UI } from '#views';
import type { ChestState } from './ChestTab';
import { ChestTab } from './ChestTab';
import { FestTombTpl } from './FestTombTpl';
import type { FestTask } from './festTasks';
import { Claim, Row, USE } from './festTasks';
import { goalOrder } from './goalOrder';

/** Requests of the festival, from several sources, and chests for so many of them. */
export class FestTombAct extends ChestTab<huodongzi57UI> {
  /**
   * Replaced as a whole by each 28.79. While it is empty, all tasks for using something up stand
   * at 0.
   */
  private _uses: stSyncConsumeTaskData['tasks'] = [];

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi57UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.79': ({ tasks }) => (this._uses = tasks) });
    this.followOpen({
      '28.79': this.tasksTold,
      '28.80': ({ nRet }) => SendMsgTools.msgByOper('28.80', nRet),
      // Those who keep the daily tasks hear of them at the same time.
      '9.12': () => timer.callLater(this, this.renderPanel),
    });
  }

  /**
   * `FestTombRewardCell` calls this for a chest that can't be claimed now. It takes the sub id,
   * not a position in the list.
   */
  PreviewByIndex(subID: number): void {
    this.preview(subID);
  }

  protected override get chests(): readonly ChestState[] {
    return this._subTpls.filter(({ type }) => type === Row.CHEST).map((tpl) => this.stateOf(tpl));
  }

  private get _tasks(): readonly FestTask[] {
    // Any type other than `USE` is taken as the name of a daily task. If there is none of that
    // name, the empty array makes `flatMap` leave the row out.
    const own = FestTombTpl.all().flatMap((tpl) => (tpl.type === USE ? this._use(tpl) : (daily(tpl.type) ?? [])));
    // For these, `id` carries the main id and `enum` the sub id, since the cell needs both for its
    // claim.
    const rows = this._subTpls.filter(({ type }) => type === Row.TASK);
    return [
      ...own,
      ...rows.map(({ desc, mainID, param1, param3, rwd0, subID }) => ({
        type: Claim.EVENT,
        id: mainID,
        enum: subID,
        reward: rwd0,
        desc,
        clip: param3,
        current: this.getOavalue(subID),
        condition: param1,
        canget: this.isCanGet(subID),
        isget: this.isGot(subID),
      })),
    ];
  }

  private _use({ clip, condition, desc, id, rwd }: FestTombTpl): FestTask {
    // `val1` is matched with the id of the template, `val2` is the amount and `val3` above 0 means
    // claimed. With condition 5, an entry of 7 and 0 can be claimed; no entry at all counts as 0
    // and 0.
    const { val2: current = 0, val3: got = 0 } = this._uses.find(({ val1 }) => val1 === id) ?? {};
    return {
      type: Claim.USE,
      id,
      enum: 0,
      reward: rwd,
      desc,
      clip,
      current,
      condition,
      canget: current >= condition,
      isget: got > 0,
    };
  }

  protected override renderPanel(): void {
    const { listTask } = this._ui;
    this.showChests();
    // Daily tasks all have id 0, so the position in the joined list serves as `subID` for sorting.
    listTask.array = this._tasks
      .map((task, subID) => ({ task, subID, isClaimed: task.isget, isReached: task.canget }))
      .sort(goalOrder)
      .map(({ task }) => task);
  }

  protected override checkTip(): void {
    const waits = [
      // Tasks of the day have a dot of their own.
      ...this._tasks.map(({ canget, isget, type }) => type !== Claim.DAILY && canget && !isget),
      ...this.chests.map(canClaim),
    ];
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits.includes(true));
  }
}

/** A task of the day counts here, too. */
function daily(name: string): FestTask | null {
  const task = SysRef.dailyTaskManager.getDailyTask(name);
  if (!task) return null;
  // Brings the prizes into the form that the cell splits: 2 of item 101 and 5 of item 102 become
  // "101_2|102_5". A daily task is claimed by its `enum`, so `id` can stay 0.
  const { canGet: canget, hasGet: isget, tpl, value: current } = task;
  return {
    type: Claim.DAILY,
    id: 0,
    enum: tpl.index,
    desc: tpl.name,
    clip: tpl.gameactionID,
    reward: tpl.rwd.map(({ dwBaseId, dwCount }) => `${dwBaseId}_${dwCount}`).join('|'),
    current,
    condition: tpl.cnt4Cpl,
    canget,
    isget,
  };
}
