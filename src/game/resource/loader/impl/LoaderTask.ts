import type { Loaded, Method, Texture } from '#engine';
import type { ResType } from '../ResType';
import { ResUrls } from '../ResUrls';
import type { LoadCall, LoaderArgs, RunOptions, TaskKind } from './LoadCall';
import { LoadQueue } from './LoadQueue';
import { ResRef } from './ResRef';
import type { LoadKind, TaskType } from './taskKinds';
import { taskKinds } from './taskKinds';

type TaskOf<T extends ResType> = T extends TaskType ? LoaderTask<T> : null;

/**
 * Loads resources of one type. Each URL is tried three times. A caller has one request at a time that has not begun yet:
 * who wants several things at once gives each a caller of its own.
 */
export class LoaderTask<T extends TaskType = TaskType> {
  private readonly _kind: TaskKind;

  private constructor(
    readonly resType: T,
    readonly miniGameSign: string,
  ) {
    this._kind = taskKinds[resType];
  }

  /** The pooled task, or a new one with `inPool` false. Null for types that aren't loaded this way. */
  static getTask<T extends ResType>(resType: T, inPool = true, miniGameSign = ''): TaskOf<T> {
    if (!Object.hasOwn(taskKinds, resType)) return null as TaskOf<T>;
    const { tasks } = LoadQueue.getMe();
    const key = miniGameSign ? `${resType}_${miniGameSign}` : resType;
    const task = (inPool && tasks.get(key)) || new LoaderTask(resType as TaskType, miniGameSign);
    if (inPool) tasks.set(key, task);
    return task as TaskOf<T>;
  }

  static clearTask(resType: ResType): void {
    LoadQueue.getMe().tasks.delete(resType);
  }

  /** Gives up what is still to come of a type. */
  static abandon(resType: TaskType): void {
    LoadQueue.getMe().abandon(resType);
  }

  static checkQueue(): void {
    LoadQueue.getMe().checkQueue();
  }

  /** Releases what has been without users long enough; with `clearNow` all that has none. */
  static checkClearNonRefRes(clearNow = false): void {
    if (clearNow) ResRef.clearCheckingRes();
    else ResRef.updateRef();
  }

  static addRefOnceByUrl(refer: object, url: string): void {
    LoadQueue.getMe().addRef(refer, url);
  }

  /** Ends all that somebody uses or waits for. */
  static letGo(refer: object): void {
    LoadQueue.getMe().letGo(refer);
  }

  /** The picture's copy on a shared texture; null when it has none. */
  static checkAdd2AutoAtlas(texture: Texture, url: string, atlasName?: string): Texture | null {
    return LoadQueue.getMe().atlas.add(texture, url, atlasName);
  }

  run<C extends object>(
    id: string | number,
    callBack: Method<C, [result: Loaded[LoadKind<T>], args: LoaderArgs]>,
    caller: C,
    { clip = '', ...options }: RunOptions<C> & { readonly clip?: string } = {},
  ): void {
    const args = { resType: this.resType, resID: `${id}`, resClip: clip, url: this._urlOf(id, clip) };
    this._add(caller, callBack, args, options);
  }

  runByUrl<C extends object>(
    url: string,
    callBack: Method<C, [result: Loaded[LoadKind<T>], args: LoaderArgs]>,
    caller: C,
    options: RunOptions<C> = {},
  ): void {
    this._add(caller, callBack, { resType: this.resType, url }, options);
  }

  addRefOnce(refer: object, id: string | number, clip?: string): void {
    LoadQueue.getMe().addRef(refer, this._urlOf(id, clip));
  }

  clearRefOnce(refer: object, id: string | number, clip?: string): void {
    this.clearRefOnceByUrl(refer, this._urlOf(id, clip));
  }

  /** After the last user the resource is released, later or at once. */
  clearRefOnceByUrl(refer: object, url: string, clearNow = false): void {
    LoadQueue.getMe().delRef(refer, url, clearNow);
  }

  /** Types are left behind here: the callbacks get what `run` promised. */
  private _add<C extends object>(caller: C, callBack: unknown, args: LoaderArgs, options: RunOptions<C>): void {
    const refer = options.refer ?? caller;
    const call = { kind: this._kind, caller, refer, callBack, args, options: options as unknown };
    LoadQueue.getMe().add(call as LoadCall);
  }

  private _urlOf(id: string | number, clip?: string): string {
    return ResUrls.getMe().getFullResUrl(this.resType, id, clip, this.miniGameSign)!;
  }
}
