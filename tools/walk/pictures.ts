import { mkdirSync, rmSync } from 'node:fs';

export const PICTURES = '.cache/walk';

export function emptyPictures(): void {
  rmSync(PICTURES, { recursive: true, force: true });
  mkdirSync(PICTURES, { recursive: true });
}
