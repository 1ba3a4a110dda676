import type { List } from '#engine';

/** Things that come one by one: each stands at once where it stays, in rows in the middle. `count` is how many will come. */
export function standInMiddle(list: List, count: number, columns: number): void {
  const { cellWidth, spaceX } = list;
  list.repeatX = columns;
  list.width = columns * cellWidth - spaceX;
  const rest = count % columns;
  const shift = rest ? ((columns - rest) * cellWidth) / 2 : 0;
  list.onRender(list, (cell, index) => {
    if (index >= count - rest) cell.x += shift;
  });
}
