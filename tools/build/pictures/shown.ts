import { existsSync, readFileSync } from 'node:fs';
import { save } from '../save';

/** Fingerprints of what the files show. */
const SHOWN = '.cache/drawn.json';

export const readShown = (): Record<string, string> =>
  existsSync(SHOWN) ? JSON.parse(readFileSync(SHOWN, 'utf8')) : {};

/** Adds to what is known, which others may have changed meanwhile. */
export const rememberShown = (shown: Readonly<Record<string, string>>): void =>
  save(SHOWN, JSON.stringify({ ...readShown(), ...shown }));
