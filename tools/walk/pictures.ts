import { mkdirSync, rmSync } from 'node:fs';

export const PICTURES = '.cache/walk';

/** Exact ones take twice as long: only who asks for some panels gets them. */
export type PictureKind = 'png' | 'jpeg';

export function emptyPictures(): void {
  rmSync(PICTURES, { recursive: true, force: true });
  mkdirSync(PICTURES, { recursive: true });
}
