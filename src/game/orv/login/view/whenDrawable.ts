import { loader } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

const ATLAS = 'denglu.json';

/** Runs when the pieces of the login screens are there: at once, or after their atlas has come, or failed to. */
export function whenDrawable(run: () => void): void {
  const url = ResUrls.getMe().getFullResUrl('uiAtlas', ATLAS);
  if (url && loader.get(url, 'atlas')) run();
  else LoaderTask.getTask('uiAtlas').run(ATLAS, run, {}, { error: run });
}
