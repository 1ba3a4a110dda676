import type { ManagerBase } from '#game';
import { RDBinder } from '#game';

/** The red dot of the hall's icon in the city. */
const HALL = 1100;

/** A page has something to claim, or no longer. */
export function lightTab(page: ManagerBase, dot: number, on: boolean): void {
  for (const each of [dot, HALL]) RDBinder.sendTip(page, each, on);
}
