import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';

/** Lists the pictures that are drawn while one plays: a build that ships or tests them draws them itself. */
export const UNDRAWN = '.cache/undrawn.json';

/** When all pictures are there. Beside the whole test they are drawn already. */
export async function allDrawn(): Promise<void> {
  if (process.env.TEST_WORDS && existsSync(UNDRAWN))
    await promisify(execFile)(process.execPath, ['tools/run.js', 'tools/build/main.ts']);
  while (existsSync(UNDRAWN)) await setTimeout(100);
}
