import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import type { yingxiongchongshengUI } from '#views';

const COLUMNS = 4;
const ROWS = 3;

/** As high as they need; more than twelve scroll. */
export function showReturns(
  { listItems }: Pick<yingxiongchongshengUI, 'listItems'>,
  items: readonly ItemRecord[],
): void {
  const { cellHeight, spaceY } = listItems;
  const rows = Math.max(1, Math.min(ROWS, Math.ceil(items.length / COLUMNS)));
  listItems.height = rows * cellHeight - spaceY;
  listItems.array = items;
}

/** In the middle of a row that scrolls once it is full. */
export function showInRow<T>(list: { centred: boolean; array: readonly T[] }, items: readonly T[]): void {
  list.centred = true;
  list.array = items;
}
