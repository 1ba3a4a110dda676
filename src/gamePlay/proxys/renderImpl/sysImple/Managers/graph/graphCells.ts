import type { stMingwenPage } from '#netData';

/** A page's cells. The groups take a kind each; those of the sixth take the kinds 1 to 3 by column. */
export const CELLS = 25;
export const CENTRE = 12;
export const STAR_CELL = 23;
export const CAMP_CELL = 24;
const FIRST_COLUMN = 16;
const LAST_COLUMN = 21;

/** The kind of inscriptions that a cell takes. */
export function kindOf(cell: number): number {
  if (cell < CENTRE) return Math.floor(cell / 4) + 1;
  if (cell === CENTRE || cell >= STAR_CELL) return 4;
  return isInColumn(cell) ? ((cell - FIRST_COLUMN) % 3) + 1 : 5;
}

/** Opened one by one, for each page. */
export const isLockable = (cell: number): boolean => cell >= FIRST_COLUMN;

/** Cells that add to the page's level: what stands in them lets the centre's skill count. */
export const hasLevel = (cell: number): boolean => cell < CENTRE;

export const isUnlocked = (page: stMingwenPage, cell: number): boolean =>
  !isLockable(cell) || page.unlockcells.some(({ itemcount }) => Number(itemcount) === cell);

/** The second cell of a pair costs more to open. */
export function isSecond(page: stMingwenPage, cell: number): boolean {
  const other = isInColumn(cell)
    ? FIRST_COLUMN + ((cell - FIRST_COLUMN + 3) % 6)
    : cell >= STAR_CELL
      ? STAR_CELL + CAMP_CELL - cell
      : null;
  return other !== null && isUnlocked(page, other);
}

const isInColumn = (cell: number): boolean => cell >= FIRST_COLUMN && cell <= LAST_COLUMN;
