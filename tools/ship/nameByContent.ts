import { createHash } from 'node:crypto';
import { parse } from 'node:path';

/** Where a build has a file, so that those of other builds can stay beside it. */
export function nameByContent(file: string, content: string | Uint8Array): string {
  const { ext, name } = parse(file);
  return `assets/${name}-${createHash('sha256').update(content).digest('hex').slice(0, 8)}${ext}`;
}
