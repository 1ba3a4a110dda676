import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { progress } from '../../progress';
import { UNDRAWN } from '../undrawn';
import type { Task } from './painter';
import { Studio } from './Studio';
import { rememberShown } from './shown';

/** Draws what a hasty build of the same sources has left: tests may wait for it. */
export async function drawUndrawn(): Promise<void> {
  const tasks: Task[] = existsSync(UNDRAWN) ? JSON.parse(readFileSync(UNDRAWN, 'utf8')) : [];
  const missing = tasks.filter(({ file }) => !existsSync(file));
  const studio = new Studio(
    missing,
    availableParallelism(),
    progress(`Drawing ${missing.length} pictures`, missing.length),
  );
  await studio.finished;
  rememberShown(studio.shown);
}
