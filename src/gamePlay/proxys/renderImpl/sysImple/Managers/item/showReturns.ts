import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import type { yingxiongchongshengUI } from '#views';

const COLUMNS = 4;
const ROWS = 3;

interface Row<T> {
  readonly ui: { readonly x?: unknown; readonly width?: unknown };
  readonly cellWidth: number;
  readonly spaceX: number;
  x: number;
  width: number;
  array: readonly T[];
}

/** In the middle of the dialog, and as high as they need; more than twelve scroll. */
export function showReturns(
  { listItems }: Pick<yingxiongchongshengUI, 'listItems'>,
  items: readonly ItemRecord[],
): void {
  const { cellHeight, cellWidth, spaceX, spaceY } = listItems;
  const columns = Math.max(1, Math.min(COLUMNS, items.length));
  const rows = Math.max(1, Math.min(ROWS, Math.ceil(items.length / COLUMNS)));
  const width = columns * cellWidth - spaceX;
  listItems.repeatX = columns;
  listItems.x = Number(listItems.ui.x) + (Number(listItems.ui.width) - width) / 2;
  listItems.width = width;
  listItems.height = rows * cellHeight - spaceY;
  listItems.array = items;
}

/** In the middle of a row that scrolls once it is full. */
export function showInRow<T>(list: Row<T>, items: readonly T[]): void {
  const full = Number(list.ui.width);
  const width = Math.min(full, Math.max(1, items.length) * list.cellWidth - list.spaceX);
  list.x = Number(list.ui.x) + (full - width) / 2;
  list.width = width;
  list.array = items;
}
