import type { Method } from '#engine';
import type { LoaderArgs } from './impl/LoadCall';
import { LoaderTask } from './impl/LoaderTask';
import type { TaskType } from './impl/taskKinds';

/** `id` is a file of an atlas or effect, else the resource's path. */
export interface ResEntry {
  readonly resType: TaskType;
  readonly id: string;
  readonly clip?: string;
  /** Also tries what has failed before. */
  readonly again?: boolean;
}

export type ListDone<C> = Method<C, [loaded: number, failed: number, total: number]>;
export type ListProgress<C> = Method<
  C,
  [result: unknown, args: LoaderArgs, done: number, total: number, failed: boolean]
>;

/** Loads them all at once. What fails counts as done. */
export function loadResList<C extends object>(
  list: readonly ResEntry[],
  caller: C,
  completeCB: ListDone<C>,
  progressCB?: ListProgress<C> | null,
): void {
  const total = list.length;
  let done = 0;
  let failures = 0;
  const finish = (result: unknown, args: LoaderArgs): void => {
    done++;
    if (!result) failures++;
    progressCB?.call(caller, result, args, done, total, !result);
    if (done === total) completeCB.call(caller, total - failures, failures, total);
  };
  for (const entry of list) {
    const { resType, id, clip, again } = entry;
    const task = LoaderTask.getTask(resType);
    const options = { again, error: (args: LoaderArgs) => finish(null, args) };
    // Each entry is a caller of its own: a caller has only one load that waits.
    if (resType === 'uiAtlas' || resType === 'effect') task.run(id, finish, { ...entry }, { clip, ...options });
    else task.runByUrl(id, finish, { ...entry }, options);
  }
  if (!total) completeCB.call(caller, 0, 0, 0);
}
