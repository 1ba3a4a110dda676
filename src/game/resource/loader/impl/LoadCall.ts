import type { Loaded, Method } from '#engine';
import type { ResType } from '../ResType';

/** What was loaded, or could not be. */
export interface LoaderArgs {
  readonly resType: ResType;
  readonly url: string;
  /** Of loads by id. */
  readonly resID?: string;
  readonly resClip?: string;
}

export interface RunOptions<C> {
  /** 0 to 1. */
  readonly progress?: Method<C, [done: number]>;
  /** After the last attempt. */
  readonly error?: Method<C, [args: LoaderArgs]>;
  /** Who uses the resource from now on, instead of the caller. When they let go before it is there, nobody hears of it. */
  readonly refer?: object;
  /** Also tries what has failed before: for what the player asks for again. */
  readonly again?: boolean;
}

/** A load that waits for its turn or is under way. */
export interface LoadCall {
  readonly kind: TaskKind;
  readonly caller: { readonly destroyed?: boolean };
  readonly refer: object;
  readonly callBack: Method<object, [result: never, args: LoaderArgs]>;
  readonly args: LoaderArgs;
  readonly options: RunOptions<object>;
  failures?: number;
}

export interface TaskKind {
  readonly load: keyof Loaded;
  readonly prio: 0 | 1 | 2 | 3 | 4;
  /** Kept in the engine's cache: while it is used, and for a while after. */
  readonly cache?: boolean;
}
