import type { EaseFunction } from '#engine';
import { EventDispatcher, Tween, timer } from '#engine';
import { UtilTool } from '#src/game/orv/render/sysTools/utils/UtilTool';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { TaskProp } from './AsyncTask';
import { AsyncTask } from './AsyncTask';

type Context = { [key: string]: unknown };
type TaskRun<A extends unknown[]> = (context: Context, next: () => void, ...args: A) => void;

interface Events {
  complete: [];
  /** A round is over, and another follows. */
  loop: [];
}

/** Runs tasks one after another, once or in rounds. Each gets the shared context, and calls `next` when it is done. */
export class AsyncTaskExecutor extends EventDispatcher<Events> {
  loop = false;
  /** Is destroyed when the last task is over. */
  autoRecover = true;
  isLog = false;
  private _context: Context = {};
  private _tasks: AsyncTask[] = [];
  private _loopDelay = 0;
  private _isPaused = true;
  private _isDestroyed = false;
  private _roundWaits = false;
  private _names = 0;

  get context(): Context {
    return this._context;
  }
  get isPause(): boolean {
    return this._isPaused;
  }
  /** Ms between rounds. */
  get loopDelay(): number {
    return this._loopDelay;
  }
  set loopDelay(delay: number) {
    this._loopDelay = delay;
    if (this._roundWaits) this._waitForRound();
  }

  /** Whatever was waiting stops: `play` or `goOn` takes it up again. */
  addTask<A extends unknown[]>(prop: TaskProp, caller: object | null, func: TaskRun<A>, ...args: A): void {
    if (this._isDestroyed) return;
    const name = prop.taskName ?? `${++this._names}`;
    const run = (next: () => void) => func.call(caller, this._context, next, ...args);
    const task = new AsyncTask(name, prop, run, () => this.refresh());
    if (this._tasks.some(({ HasTimer }) => HasTimer)) this.end(false);
    const last = this._tasks.at(-1);
    if (last) last.next = task;
    this._tasks.push(task);
    this._log('添加任务');
  }

  /** Moves it to that place, as fast as `speed` says, in pixels a millisecond. */
  move(
    target: { x: number; y: number },
    x: number,
    y: number,
    speed = 0.1,
    ease?: EaseFunction,
    update?: (target: object) => void,
  ): void {
    this.addTask({}, null, (_, next) => {
      const duration = UtilTool.getDurationBetweenPoint(target, { x, y }, speed);
      Tween.to(target, { x, y }, duration, { ease, update: () => update?.(target), complete: next });
    });
  }

  play(loop = false, autoRecover = true, delay = 0, context?: Context): void {
    if (this._isDestroyed) return;
    this._dropRound();
    this._context = context ?? this._context;
    this.loop = loop;
    this.autoRecover = autoRecover;
    this._loopDelay = delay;
    this._isPaused = false;
    this._log('开始任务');
    this._playNext();
  }

  pause(): void {
    if (this._isDestroyed || this._isPaused || (!this.loop && this.isAllComplete())) return;
    timer.clear(this, this._beginRound);
    this._isPaused = true;
    for (const task of this._tasks) task.clearTimer();
    this._log('暂停任务');
  }

  /** Between two rounds the next one begins at once. */
  goOn(): void {
    if (this._isDestroyed || !this._isPaused) return;
    this._isPaused = false;
    this._log('继续任务');
    if (this.loop && this._roundWaits) this._beginRound();
    else this.refresh();
  }

  /** Nothing waits any more. With `reStopTime` all tasks are as new. */
  end(reStopTime = true): void {
    this._dropRound();
    for (const task of this._tasks) task.clearTimer(reStopTime);
    this._log('结束任务');
  }

  /** Keeps the tasks that are described, with what their descriptions change. */
  changeTask(infos: readonly (TaskProp & { readonly isRemove?: boolean })[], isRestart = false): void {
    if (this._isDestroyed || !infos.length) return;
    const kept = this._tasks.filter((task) => {
      const info = infos.find(({ taskName }) => taskName === task.taskName);
      if (!info || info.isRemove) task.clearTimer();
      else if (task.change(info) && task.HasTimer) {
        task.clearTimer(true);
        task.play();
      }
      return info && !info.isRemove;
    });
    for (const [i, task] of kept.entries()) task.next = kept[i + 1] ?? null;
    this._tasks = kept;
    this._log('修改任务');
    if (isRestart) this.play(this.loop, this.autoRecover, this._loopDelay);
  }

  emptyTaskArr(): void {
    for (const task of this._tasks) task.clearTimer();
    this._tasks = [];
    this._log('清空任务集合');
  }

  destroy(): void {
    this._dropRound();
    this.emptyTaskArr();
    this.offAll();
    this._context = {};
    this._isDestroyed = true;
    this._log('销毁任务集合');
  }

  /** With `isHasTimer`: whether none of them waits. */
  isAllComplete(isHasTimer = false): boolean {
    if (this._isDestroyed) return false;
    if (!this._tasks.length) return !isHasTimer;
    return this._tasks.every(({ HasTimer, IsOver }) => (isHasTimer ? !HasTimer : IsOver));
  }

  /** Goes on with the task that is next, the next round, or the end. */
  refresh(): void {
    if (this._isPaused || this._isDestroyed) return;
    if (!this.isAllComplete()) this._playNext();
    else if (this.loop) {
      this.end();
      this.emit('loop');
      this._waitForRound();
    } else {
      this._log('任务完成');
      this.emit('complete');
      if (this.autoRecover) this.destroy();
    }
  }

  private _playNext(): void {
    this._tasks.find(({ IsOver }) => !IsOver)?.play();
  }

  private _waitForRound(): void {
    this._dropRound();
    this._roundWaits = true;
    timer.once(Math.max(1, this._loopDelay), this, this._beginRound);
  }

  private _beginRound(): void {
    this._log('再次循环');
    this.play(this.loop, this.autoRecover, this._loopDelay);
  }

  private _dropRound(): void {
    timer.clear(this, this._beginRound);
    this._roundWaits = false;
  }

  private _log(step: string): void {
    if (this.isLog) Logger.getMe().debug(`[AsyncTaskExecutor.log]:${step}`, this);
  }
}
