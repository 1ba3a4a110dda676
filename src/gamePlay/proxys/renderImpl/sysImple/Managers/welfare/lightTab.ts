import type { ManagerBase } from '#game';
import { RDBinder } from '#game';

/** The red dot of the hall's icon in the city. */
const HALL = 1100;

/** A page has something to claim, or no longer. `icon` is the dot of its window's icon. */
export function lightTab(page: ManagerBase, dot: number, on: boolean, icon = HALL): void {
  for (const each of [dot, icon]) RDBinder.sendTip(page, each, on);
}
