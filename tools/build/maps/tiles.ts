import type { Cells } from './cells';
import { CELL_HEIGHT, CELL_WIDTH } from './cells';

/** The side of a tile in pixels: whole cells. */
export const TILE = 648;

interface Tile {
  readonly name: string;
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

export function tilesOf(id: string, cells: Cells): Tile[] {
  const width = cells.width * CELL_WIDTH;
  const height = cells.height * CELL_HEIGHT;
  const tiles: Tile[] = [];
  for (let top = 0; top < height; top += TILE)
    for (let left = 0; left < width; left += TILE) {
      const name = `tiles/${id}_${top / TILE}_${left / TILE}.webp`;
      tiles.push({ name, left, top, width: Math.min(TILE, width - left), height: Math.min(TILE, height - top) });
    }
  return tiles;
}
