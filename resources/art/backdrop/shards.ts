import { gold, oldGold } from '../palette';
import { at, fill, line, place } from '../svg';
import type { Washes } from '../wash';

const shapes = [
  'M-30 -18L8 -34L34 -6L12 30L-20 22Z',
  'M-16 -36L20 -20L26 16L-6 38L-24 4Z',
  'M-34 4L-6 -20L36 -10L20 16L-14 20Z',
  'M-8 -30L16 -8L6 32L-18 8Z',
] as const;

/** A splinter of bronze, lit on one edge. */
export function shard(
  w: Washes,
  x: number,
  y: number,
  size: number,
  turn: number,
  kind: number,
  tones: readonly [string, string] = ['#6FB09A', '#24544F'],
): string {
  const path = shapes[kind % shapes.length]!;
  return place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    place('translate(4 5)', fill(path, '#FFE9A8')),
    fill(path, w.slant(...tones)),
    line(path, gold, 1.6, 0.9),
    line('M-14 -4L14 -12M-10 6L16 -2', oldGold, 1.6, 0.7),
  );
}
