import type { Box, Entry, List } from '#engine';

/** In one row, as wide as they need: the scene centres the list. */
export function showCentred<C extends Box>(list: List<C>, entries: readonly Entry<C>[]): void {
  list.width = Math.max(0, entries.length * list.cellWidth - list.spaceX);
  list.array = entries;
}
