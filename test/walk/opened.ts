import type { ManagerBase } from '#game';

/** Opens a panel and waits until it stands, with what the server tells it: others open from there. */
export async function opened(manager: Pick<ManagerBase, 'isOpen' | 'openMe'>): Promise<void> {
  manager.openMe();
  for (let i = 0; i < 100 && !manager.isOpen; i++) await new Promise((done) => setTimeout(done, 50));
  await new Promise((done) => setTimeout(done, 300));
}
