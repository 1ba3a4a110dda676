import { at, place } from '../svg';
import type { Washes } from '../wash';
import { steps } from './landscape';

/** Around the middle of the outermost stones. */
const EDGE = 40;

type Place = readonly [x: number, y: number, width: number, height: number];

interface SteppingWays {
  /** On the map: the rest of that would be an empty picture. */
  readonly place: Place;
  readonly size: readonly [width: number, height: number];
  readonly paint: (washes: Washes) => string;
}

/** Stepping stones from island to island, which begin so far beside the middle of each. */
export function steppingWays(
  sites: Readonly<Record<string, readonly [x: number, y: number, size: number]>>,
  ways: readonly (readonly [from: string, to: string])[],
  beside: number,
): SteppingWays {
  const paths = ways.map(([from, to]) => {
    const [x, y] = sites[from]!;
    const [endX, endY] = sites[to]!;
    const side = Math.sign(endX - x) * beside;
    return [x + side, y + 26, endX - side, endY + 26] as const;
  });
  const across = paths.flatMap(([x, , endX]) => [x, endX]);
  const down = paths.flatMap(([, y, , endY]) => [y, endY]);
  const left = Math.min(...across) - EDGE;
  const top = Math.min(...down) - EDGE;
  const size = [Math.max(...across) + EDGE - left, Math.max(...down) + EDGE - top] as const;
  return {
    place: [left, top, ...size],
    size,
    paint: (w) => place(at`translate(${-left} ${-top})`, ...paths.map((path) => steps(w, ...path))),
  };
}
