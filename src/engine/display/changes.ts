import { onReset } from '../core/reset';
import type { Sprite } from './Sprite';

/** What of a sprite must be drawn anew. */
export const PLACE = 1;
export const LOOK = 2;
export const CONTENT = 4;
export const CHILDREN = 8;

/** Sprites that changed since the last drawing: only those that the painter has drawn before. */
export const changes: Sprite[] = [];
onReset(() => {
  changes.length = 0;
});
