import type { Loaded } from '#engine';
import { Picture } from '#engine';
import type { LoaderArgs } from '#src/game/resource/loader/impl/LoadCall';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import type { LoadKind, TaskType } from '#src/game/resource/loader/impl/taskKinds';

/** Shows something that is loaded by its id while it is on the stage. "loaded" tells when it is there. */
export abstract class Ape<T extends TaskType = TaskType> extends Picture {
  private _task: LoaderTask<T>;

  constructor(
    private _resType: T,
    protected _resID = '',
    protected readonly _resClip = '',
  ) {
    super();
    this._task = taskOf(_resType);
  }

  get resType(): T {
    return this._resType;
  }
  set resType(value: T) {
    if (this._resType === value) return;
    this._resType = value;
    this._task = taskOf(value);
  }

  get resID(): string {
    return this._resID;
  }

  get resClip(): string {
    return this._resClip;
  }

  get task(): LoaderTask<T> {
    return this._task;
  }

  checkLoadRes(): void {
    if (this.onStage)
      this._task.run(this._resID, this.resLoaded, this, { clip: this._resClip, error: this.checkLoadLater });
  }

  /** The line was down: while it shows, it asks again. */
  checkLoadLater({ url }: LoaderArgs): void {
    LoadQueue.getMe().whenBack(url, this, this.checkLoadRes);
  }

  /** `force` lets go of it also while it is shown. */
  checkClearRef(force = false): void {
    if (force || !this.onStage) this._task.clearRefOnce(this, this._resID, this._resClip);
  }

  resLoaded(_result: Loaded[LoadKind<T>], _args: LoaderArgs): void {
    this.emit('loaded');
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) this.checkLoadRes();
    else this.checkClearRef();
  }

  protected override onDestroy(): void {
    this.checkClearRef(true);
    super.onDestroy();
  }
}

function taskOf<T extends TaskType>(type: T): LoaderTask<T> {
  return LoaderTask.getTask(type) as LoaderTask<T>;
}
