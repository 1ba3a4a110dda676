import type { ActivitySubTpl } from '#game';
import { claimPlace } from '#game';
import type { OADetailInfo, OATaskChange } from '#netData';
import { OpRewardTaskChange } from './OpRewardTaskChange';

export interface TaskState {
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** How far it is. */
  readonly taskNum: number;
}

const { TASKCHANGE_CAN_GET, TASKCHANGE_HAS_GET } = OpRewardTaskChange;
const CAN_GET = 1;
const HAS_GET = 2;

/** How the tasks of an activity stand: as its detail said, and what has changed since. */
export class TrackTasks {
  private _details: readonly OADetailInfo[] = [];
  private readonly _changes = new Map<number, OATaskChange>();

  set details(infos: readonly OADetailInfo[]) {
    this._details = infos;
  }

  change(tasks: readonly OATaskChange[]): void {
    for (const task of tasks) this._changes.set(task.subid, task);
  }

  forgetChanges(): void {
    this._changes.clear();
  }

  changeOf(subID: number): OATaskChange | null {
    return this._changes.get(subID) ?? null;
  }

  stateOf(subID: number): TaskState {
    const change = this.changeOf(subID);
    if (change) {
      const { nowval, status } = change;
      return { canGet: status === TASKCHANGE_CAN_GET, hasGet: status === TASKCHANGE_HAS_GET, taskNum: nowval };
    }
    const detail = this._details.find(({ subid }) => subid === subID);
    return { canGet: detail?.status === CAN_GET, hasGet: detail?.status === HAS_GET, taskNum: detail?.oavalue ?? 0 };
  }

  /** What can be claimed first, what was claimed last. */
  sorted<T extends TaskState>(tasks: readonly T[]): readonly T[] {
    return [...tasks].sort((a, b) => claimPlace(a) - claimPlace(b));
  }

  /** The rows of an entry with this `insideId`. */
  of(rows: readonly ActivitySubTpl[], insideId: number): readonly (TaskState & { readonly subTpl: ActivitySubTpl })[] {
    const tasks = rows.filter((row) => row.insideId === insideId);
    return this.sorted(tasks.map((subTpl) => ({ subTpl, ...this.stateOf(subTpl.subID) })));
  }
}
