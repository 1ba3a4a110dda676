import type { Sprite } from '#engine';
import { ColorFilter } from '#engine';

const GRAY = [0.3086, 0.6094, 0.082, 0, 0];

/** What befalls a figure, and its red, green and blue: each by the old red, green, blue and alpha, and an offset. */
const rows: Readonly<Record<number, readonly (readonly number[])[]>> = {
  [-1]: [GRAY, GRAY, GRAY],
  1: [
    [0.76, 0.06, 0, 0, 0],
    [0.06, 1, 0.06, 0, 8],
    [0, 0.1, 0.72, 0, 0],
  ],
  2: [
    [0.9, 0, 0, 0, 0],
    [0, 1.5, 0, 0, 0],
    [0, 0, 1.5, 0, 100],
  ],
  3: [
    [1.5, 0, 0, 0, 50],
    [0, 0.9, 0, 0, 0],
    [0, 0, 0.9, 0, 0],
  ],
  4: [GRAY, GRAY, GRAY],
  5: [
    [1.3, 0, 0, 0, 0],
    [0, 0, 0, 0, 0],
    [1.2, 0, 0, 0, 0],
  ],
};
/** All figures share them. */
const filters = new Map<number, ColorFilter>();

/** Tints figures by what befalls them. */
export class DyeTools {
  static readonly DYEING_DIE = -1;
  /** Its own colours. */
  static readonly DYEING_TYPE0 = 0;
  static readonly DYEING_TYPE1 = 1;
  static readonly DYEING_TYPE2 = 2;
  static readonly DYEING_TYPE3 = 3;
  static readonly DYEING_TYPE4 = 4;
  static readonly DYEING_PLAGUE = 5;

  /** In place of all filters that it has. */
  static dye(target: Sprite, dyeingType = DyeTools.DYEING_TYPE0): void {
    const filter = DyeTools.getColorFilter(dyeingType);
    target.filters = filter ? [filter] : [];
  }

  static getColorFilter(type: number): ColorFilter | null {
    const matrix = rows[type];
    if (matrix && !filters.has(type)) filters.set(type, new ColorFilter([...matrix.flat(), 0, 0, 0, 1, 0]));
    return filters.get(type) ?? null;
  }
}
