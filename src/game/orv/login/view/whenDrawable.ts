import { loader } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

const ATLAS = 'denglu.json';

/** The pieces of the login screens are there. */
export function isDrawable(): boolean {
  const url = ResUrls.getMe().getFullResUrl('uiAtlas', ATLAS);
  return !!url && !!loader.get(url, 'atlas');
}

/**
 * Runs when the pieces of the login screens are there: at once, or after their atlas has come, or failed to. Not after
 * `LoaderTask.letGo(caller)`.
 */
export function whenDrawable(caller: object, run: () => void): void {
  if (isDrawable()) run();
  else LoaderTask.getTask('uiAtlas').run(ATLAS, run, {}, { error: run, refer: caller });
}
