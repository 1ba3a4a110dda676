import { createHash } from 'node:crypto';
import { readdirSync, statSync } from 'node:fs';
import { filesBelow } from './filesBelow.ts';

/**
 * A short text that changes with the code below these folders and files, and with what else is given. Tests don't count; "x/*" leaves
 * out folders in x.
 */
export function stampOf(places: readonly string[], others: readonly string[] = []): string {
  const sum = createHash('sha256').update(others.join());
  for (const file of places.flatMap(filesOf)) {
    const { mtimeMs, size } = statSync(file);
    sum.update(`${file} ${mtimeMs} ${size}\n`);
  }
  return sum.digest('hex').slice(0, 16);
}

function filesOf(place: string): string[] {
  const folder = place.replace('/*', '');
  if (statSync(folder).isFile()) return [folder];
  const inFolder = (): string[] => readdirSync(folder).sort();
  const files = folder === place ? filesBelow(folder) : inFolder().map((name) => `${folder}/${name}`);
  return files.filter((file) => /\.(ts|js|html|css|env)$/.test(file) && !file.endsWith('.test.ts'));
}
