import { existsSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

/** Ms without use after which a folder goes: longer than any run that may still read it. */
const FORGOTTEN = 30 * 60_000;
const GONE = '.gone';
/** On Windows a virus scanner may hold for a moment what was just written. The pause is in ms. */
const TRIES = 10;
const PAUSE = 100;

declare global {
  /** Folders that this process makes at the moment: tools load this file several times. */
  var folderMaking: Map<string, Promise<void>> | undefined;
}

/** Makes a folder, unless it is there from an earlier run. It appears when it is complete; its neighbours go when they are old. */
export async function keep(folder: string, make: (folder: string) => Promise<void>): Promise<void> {
  globalThis.folderMaking ??= new Map();
  const { folderMaking } = globalThis;
  if (!folderMaking.has(folder) && !existsSync(folder))
    folderMaking.set(
      folder,
      finish(folder, make).finally(() => folderMaking.delete(folder)),
    );
  await folderMaking.get(folder);
  const now = Date.now();
  utimesSync(folder, now / 1000, now / 1000);
  forgetOld(dirname(folder));
}

/** What nobody has used for long goes. */
export function forgetOld(home: string): void {
  const now = Date.now();
  for (const name of readdirSync(home)) {
    const other = join(home, name);
    const used = statSync(other, { throwIfNoEntry: false })?.mtimeMs ?? now;
    if (now - used > FORGOTTEN) remove(other);
  }
}

/** It is gone at once, and its files follow beside other work. */
function remove(folder: string): void {
  const gone = folder.endsWith(GONE) ? folder : folder + GONE;
  try {
    renameSync(folder, gone);
    void rm(gone, { recursive: true, force: true }).catch(() => {});
  } catch {
    // Another run was faster.
  }
}

async function finish(folder: string, make: (folder: string) => Promise<void>): Promise<void> {
  const unfinished = `${folder}-${process.pid}`;
  await make(unfinished);
  for (let left = TRIES; !existsSync(folder); await setTimeout(PAUSE))
    try {
      renameSync(unfinished, folder);
      return;
    } catch (error) {
      if (!--left) throw error;
    }
  // Another run was faster.
  rmSync(unfinished, { recursive: true, maxRetries: TRIES });
}
