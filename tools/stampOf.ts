import { createHash } from 'node:crypto';
import { readdirSync, statSync } from 'node:fs';
import { filesBelow } from './filesBelow.ts';

/**
 * A short text that changes with the code below these folders and files, and with what else is given. Tests don't count; "x/*" leaves
 * out folders in x.
 */
export function stampOf(places: readonly string[], others: readonly string[] = []): string {
  const sum = createHash('sha256').update(others.join());
  const add = (file: string): void => {
    const { mtimeMs, size } = statSync(file);
    sum.update(`${file} ${mtimeMs} ${size}\n`);
  };
  for (const place of places) {
    const folder = place.replace('/*', '');
    const files = (): string[] =>
      folder === place
        ? filesBelow(folder)
        : readdirSync(folder)
            .sort()
            .map((name) => `${folder}/${name}`);
    if (statSync(folder).isFile()) add(folder);
    else for (const file of files()) if (/\.(ts|js|html|css|env)$/.test(file) && !file.endsWith('.test.ts')) add(file);
  }
  return sum.digest('hex').slice(0, 16);
}
