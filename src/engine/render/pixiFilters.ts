import * as pixi from 'pixi.js';
import { ColorFilter } from '../display/ColorFilter';
import type { Sprite } from '../display/Sprite';

const GRAY = new ColorFilter().gray();
const made = new WeakMap<ColorFilter, { filter: pixi.ColorMatrixFilter; version: number }>();

/** The filters of a sprite; grey comes last, so that it leaves no colour. */
export function pixiFilters({ filters, gray, disabled }: Sprite): pixi.Filter[] {
  return (gray || disabled ? [...filters, GRAY] : filters).map(pixiFilter);
}

function pixiFilter(filter: ColorFilter): pixi.Filter {
  let entry = made.get(filter);
  if (!entry) {
    entry = { filter: new pixi.ColorMatrixFilter({ resolution: 'inherit' }), version: -1 };
    made.set(filter, entry);
  }
  if (entry.version !== filter.version) {
    entry.version = filter.version;
    // What is added counts to 255 with us and to 1 in the shader.
    const matrix = filter.matrix.map((value, i) => (i % 5 === 4 ? value / 255 : value));
    entry.filter.matrix = matrix as pixi.ColorMatrix;
  }
  return entry.filter;
}
