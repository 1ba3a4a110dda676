import type { Sprite } from '#engine';
import { IconGrid } from '../grid/IconGrid';

/** The icon of a place: the place itself, the one kept, one that the scene has put there, or a new one of its size. */
export function iconIn(ctn: Sprite, kept: IconGrid | null = null): IconGrid {
  if (ctn instanceof IconGrid) return ctn;
  if (kept && !kept.destroyed) return kept;
  for (const child of [...ctn.children]) child.destroy();
  return ctn.addChild(new IconGrid(null, ctn.width, ctn.height));
}
