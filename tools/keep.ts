import { existsSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Ms without use after which a folder goes: longer than any run that may still read it. */
const FORGOTTEN = 30 * 60_000;

/** Makes a folder, unless it is there from an earlier run. It appears when it is complete; its neighbours go when they are old. */
export async function keep(folder: string, make: (folder: string) => Promise<void>): Promise<void> {
  if (!existsSync(folder)) {
    const unfinished = `${folder}-${process.pid}`;
    await make(unfinished);
    try {
      renameSync(unfinished, folder);
    } catch (error) {
      // Another run was faster.
      if (!existsSync(folder)) throw error;
      rmSync(unfinished, { recursive: true });
    }
  }
  const now = Date.now();
  utimesSync(folder, now / 1000, now / 1000);
  const home = dirname(folder);
  for (const name of readdirSync(home)) {
    const other = join(home, name);
    const used = statSync(other, { throwIfNoEntry: false })?.mtimeMs ?? now;
    if (now - used > FORGOTTEN) rmSync(other, { recursive: true, force: true });
  }
}
