import { createHash } from 'node:crypto';
import { readFileSync, statSync } from 'node:fs';
import { filesBelow } from '../filesBelow';

const FOLDERS = ['resources', 'src', 'tools/build'];
/** The lines of the client's code that the build reads: texts and names, imports, classes. */
const READ = /^.*(?:['"`]|\bclass\b|\bextends\b|mydb_|[^\0-\x7f]).*$/gm;

/** A short text that differs when building the resources may give something else. Most changes of code don't. */
export function digestSources(): string {
  const sum = createHash('sha256').update(readFileSync('package-lock.json'));
  for (const folder of FOLDERS) {
    for (const file of filesBelow(folder)) {
      const isCode = folder === 'src' && file.endsWith('.ts');
      if (isCode && file.endsWith('.test.ts')) continue;
      sum.update(`\0${file}\0`);
      if (isCode) {
        // Bytes are read faster than characters, and differ as they do.
        const code = readFileSync(file, 'latin1');
        sum.update(file.endsWith('.feature.ts') ? code : (code.match(READ)?.join('\n') ?? ''), 'latin1');
      } else {
        const { mtimeMs, size } = statSync(file);
        sum.update(`${mtimeMs} ${size}`);
      }
    }
  }
  return sum.digest('hex');
}
