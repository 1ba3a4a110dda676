import type { Point } from '#engine';
import type { MapConfig } from './MapConfig';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** A line of pixels: ax + by + c = 0. */
type Line = readonly [a: number, b: number, c: number];

/** Where a skill takes its caster: the farthest cell on the way that can be reached and walked on. */
export function getShiftSkillPos(
  config: MapConfig,
  current: Cell | null,
  destination: Cell | null,
  maxCastDis: number,
): Cell | null {
  if (!current || !destination) return null;
  const line = lineOf(config.grid2Pix(current.x, current.y), config.grid2Pix(destination.x, destination.y));
  const [left, right] = [current.x, destination.x].sort((a, b) => a - b);
  const [top, bottom] = [current.y, destination.y].sort((a, b) => a - b);
  const distance = ({ x, y }: Cell): number => Math.max(Math.abs(x - current.x), Math.abs(y - current.y));
  /** Of two as far, the one nearer to the goal. */
  const missed = ({ x, y }: Cell): number => Math.abs(x - destination.x) + Math.abs(y - destination.y);
  let best = current;
  for (let y = Math.max(top, 0); y <= Math.min(bottom, config.rows - 1); y++)
    for (let x = Math.max(left, 0); x <= Math.min(right, config.cols - 1); x++) {
      const far = distance({ x, y });
      const gain = far - distance(best) || missed(best) - missed({ x, y });
      if (far > maxCastDis || gain <= 0 || !config.canMove(x, y)) continue;
      if (interactGrid(config, line, { x, y })) best = { x, y };
    }
  return best;
}

function lineOf(from: Cell, to: Cell): Line {
  if (from.x === to.x) return [1, 0, -from.x];
  const a = -(to.y - from.y) / (to.x - from.x);
  return [a, 1, -a * from.x - from.y];
}

/** Whether it crosses a cell, or touches one of its corners. */
function interactGrid(config: MapConfig, [a, b, c]: Line, { x, y }: Cell): boolean {
  const middle = config.grid2Pix(x, y);
  const halfWidth = config.gwidth / 2;
  const halfHeight = config.gheight / 2;
  const corners = [-1, 1].flatMap((right) =>
    [-1, 1].map((low) => a * (middle.x + right * halfWidth) + b * (middle.y + low * halfHeight) + c),
  );
  return Math.min(...corners) <= 0 && Math.max(...corners) >= 0;
}
