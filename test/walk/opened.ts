import type { ManagerBase } from '#game';
import { pause, until } from './waiting';

/** Opens a panel and waits until it stands, with what the server tells it: others open from there. */
export async function opened(manager: Pick<ManagerBase, 'isOpen' | 'openMe'>): Promise<void> {
  manager.openMe();
  await until(() => manager.isOpen);
  await pause(300);
}
