import type { Loaded, LoadOptions, Method } from '#engine';
import { loader } from '#engine';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { ResType } from '../ResType';
import { ResUrls } from '../ResUrls';

/** Loads one resource by its kind and id, and answers its URL. Null, with a line in the log, for a kind that has no place. */
export function loadRes<K extends keyof Loaded, C extends object>(
  callBack: Method<C, [result: Loaded[K] | null]>,
  caller: C,
  resType: ResType,
  id: string | number,
  clip: string,
  progress: Method<C, [done: number]> | null,
  loadType: K,
  prio: LoadOptions['priority'] = 1,
  cache = true,
  miniGameSign = '',
): string | null {
  const url = ResUrls.getMe().getFullResUrl(resType, id, clip, miniGameSign);
  if (!url) {
    Logger.getMe().error(`wrong type, type:${resType} id:${id} clip:${clip}`, caller);
    return null;
  }
  progress?.call(caller, 0);
  loader.load(url, loadType, caller, callBack, {
    priority: prio,
    cache,
    progress: progress ? (done) => progress.call(caller, done) : undefined,
  });
  return url;
}
