import { existsSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';

/** Lists the pictures that are drawn while one plays: a build that ships or tests them draws them itself. */
export const UNDRAWN = '.cache/undrawn.json';

/** When nothing is drawn beside the tests any more. */
export async function allDrawn(): Promise<void> {
  while (existsSync(UNDRAWN)) await setTimeout(100);
}
