import type { Sprite } from '#engine';
import { VideoCell } from './VideoCell';
import type { VideoEntry } from './VideoEntry';

/** The stored battle whose cell a button stands in. */
export function recordOf(button: Sprite): VideoEntry | null {
  for (let node: Sprite | null = button; node; node = node.parent)
    if (node instanceof VideoCell) return node.dataSource;
  return null;
}
