import { Point } from '#engine';
import { single } from '#src/kelto/framework/single';
import { MapConfig } from './MapConfig';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** Cells and pixels of the map that shows now. */
export class MapUtil {
  /** Without cells until a map has come. */
  static get curCfg(): MapConfig {
    return single(MapConfig);
  }

  /** The upper left corner of a cell, or its middle. */
  static grid2Pix({ x, y }: Cell, centre = false): Point {
    const { gwidth, gheight } = MapUtil.curCfg;
    return centre ? MapUtil.curCfg.grid2Pix(x, y) : new Point(x * gwidth, y * gheight);
  }

  static pix2Grid({ x, y }: Cell): Point {
    return MapUtil.curCfg.getGridPoint(x, y);
  }

  /**
   * Where to go for a cell: there, if one can walk on it or the caller knows better, else to the nearest free one,
   * on the side where the way begins.
   */
  static getCanMoveSpotAround(origin: Cell, target: Cell, posCanMove = false): Point {
    const { curCfg } = MapUtil;
    const goal = new Point(target.x, target.y);
    if (posCanMove || curCfg.canMove(goal.x, goal.y)) return goal;
    const x = clamp(target.x, curCfg.cols);
    const y = clamp(target.y, curCfg.rows);
    for (let far = 0; far < Math.max(curCfg.cols, curCfg.rows); far++) {
      const spots = cellsAround(x, y, far).filter((cell) => curCfg.isFree(cell.x, cell.y));
      const away = (cell: Cell): number => Math.hypot(cell.x - origin.x, cell.y - origin.y);
      if (spots.length) return spots.reduce((best, cell) => (away(cell) < away(best) ? cell : best));
    }
    return goal;
  }
}

const clamp = (value: number, count: number): number => Math.max(0, Math.min(Math.floor(value) || 0, count - 1));

/** All that are so many cells away. */
function cellsAround(x: number, y: number, far: number): Point[] {
  if (!far) return [new Point(x, y)];
  const cells: Point[] = [];
  for (let i = -far; i < far; i++)
    cells.push(
      new Point(x + i, y - far),
      new Point(x + far, y + i),
      new Point(x - i, y + far),
      new Point(x - far, y - i),
    );
  return cells;
}
