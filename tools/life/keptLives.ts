import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { Notice } from '../Notice';
import type { LivedLife } from './LivedLife';

const FILE = '.cache/life.json';

/** For `measure` and `bosses`. */
export function keepLives(lives: readonly LivedLife[]): void {
  writeFileSync(FILE, JSON.stringify(lives));
}

/** Those that were lived last. */
export function keptLives(): readonly LivedLife[] {
  if (!existsSync(FILE)) throw new Notice('Nobody has lived yet: npm run life');
  return JSON.parse(readFileSync(FILE, 'utf8'));
}
