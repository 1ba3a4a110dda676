import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import type { ManagerBase } from './ManagerBase';

/** Loads what an open panel will soon show, by path. They stay until it closes, and go some time after. */
export function keepPictures(panel: ManagerBase, paths: readonly string[]): void {
  const user = {};
  for (const path of paths) LoaderTask.getTask('uiClip').runByUrl(path, () => {}, {}, { refer: user });
  panel.onceClosed(() => LoaderTask.letGo(user));
}
