import type { Borders } from '../display/Brush';

/** Reads "top,right,bottom,left"; null when nothing is to keep its size. */
export function readBorders(grid: string): Borders | null {
  const [top = 0, right = 0, bottom = 0, left = 0] = grid.split(',').map((part) => Number(part) || 0);
  return top || right || bottom || left ? { top, right, bottom, left } : null;
}
