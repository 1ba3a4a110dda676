import type { yingxiongchongshengUI } from '#views';
import type { ItemRecord } from '../../../../logicImpl/ItemRecord';

const [COLUMNS, ROWS] = [4, 3];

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
