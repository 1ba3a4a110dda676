import { Point } from '#engine';

type Cell = Readonly<Pick<Point, 'x' | 'y'>>;

/** Up, then clockwise. */
const steps = [
  [0, -1],
  [1, -1],
  [1, 0],
  [1, 1],
  [0, 1],
  [-1, 1],
  [-1, 0],
  [-1, -1],
] as const;

/** Where to go when the way at an angle is barred: for each 22.5 degrees down from the right, and up. */
const sides = {
  down: ['40', '24', '42', '26', '62', '46', '64', '40'],
  up: ['04', '20', '02', '26', '62', '06', '60', '04'],
} as const;

/** The cell that lies so far in that direction, 0 to 7. */
export function getNextGridOfDir({ x, y }: Cell, dir: number, dis = 1): Point {
  const [dx, dy] = steps[dir] ?? [0, 0];
  return new Point(x + dx * dis, y + dy * dis);
}

/** The neighbours on both sides of a way, the nearer first. Degrees from the right, clockwise, -180 up to below 180. */
export function getSideGridsOfAngle(grid: Cell, angle: number): Point[] {
  if (!(angle >= -180 && angle < 180)) return [];
  const dirs = angle >= 0 ? sides.down[Math.floor(angle / 22.5)] : sides.up[Math.ceil(-angle / 22.5) - 1];
  return [...dirs].map((dir) => getNextGridOfDir(grid, Number(dir)));
}

/** The direction of an offset in pixels. */
export function parseDir(dx: number, dy: number): number {
  const angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  return (Math.ceil((angle - 22.5) / 45) + 10) % 8;
}
