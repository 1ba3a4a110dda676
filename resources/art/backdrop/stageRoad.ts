import { oldGold } from '../palette';
import { at, line } from '../svg';
import type { Painter } from './parts';

/** Where the ten stages of a chapter stand: the road winds from the foot of the screen to the last one. */
export const stops = [
  [80, 1082],
  [208, 1112],
  [345, 1108],
  [482, 1084],
  [612, 1040],
  [676, 936],
  [546, 860],
  [350, 812],
  [150, 676],
  [392, 494],
] as const;

/** The road from a stop to the next, as a curve through its neighbours. */
function part(from: number): string {
  const stop = (i: number) => stops[Math.max(0, Math.min(stops.length - 1, i))]!;
  const [bx, by] = stop(from - 1);
  const [sx, sy] = stop(from);
  const [x, y] = stop(from + 1);
  const [ax, ay] = stop(from + 2);
  const c1x = sx + (x - bx) / 6;
  const c1y = sy + (y - by) / 6;
  const c2x = x - (ax - sx) / 6;
  const c2y = y - (ay - sy) / 6;
  return at`M${sx} ${sy}C${c1x} ${c1y} ${c2x} ${c2y} ${x} ${y}`;
}

const dashed = (path: string): string => path.replace('/>', ' stroke-dasharray="2 16"/>');

/** Bare stone, or shining for who has passed. */
export function roadPart(from: number, isLit: boolean): string {
  const d = part(from);
  return isLit
    ? line(d, oldGold, 30) + line(d, '#FBEFC8', 24) + dashed(line(d, '#DEC580', 4))
    : line(d, '#0D2A30', 34, 0.35) + line(d, '#7FA79A', 24, 0.8) + dashed(line(d, '#D6E2CC', 4, 0.8));
}

const MARGIN = 40;

/** What the picture of a part covers on the stage. */
export function roadBox(from: number): { x: number; y: number; width: number; height: number } {
  const [ax, ay] = stops[from]!;
  const [bx, by] = stops[from + 1]!;
  const x = Math.min(ax, bx) - MARGIN;
  const y = Math.min(ay, by) - MARGIN;
  return { x, y, width: Math.abs(ax - bx) + 2 * MARGIN, height: Math.abs(ay - by) + 2 * MARGIN };
}

const lit =
  (from: number): Painter =>
  () => {
    const { x, y } = roadBox(from);
    return `<g transform="translate(${-x} ${-y})">${roadPart(from, true)}</g>`;
  };

/** The shining parts, each a picture of its own that lies on the bare road of a chapter's ground. */
export const roadPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = Object.fromEntries(
  stops.slice(1).map((_, from) => {
    const { height, width } = roadBox(from);
    return [`stageRoad${from}`, [[width, height], lit(from)] as const];
  }),
);
