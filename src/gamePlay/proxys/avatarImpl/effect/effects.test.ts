/*
 * Pins the two pure helpers behind flying and ring effects with tables of cases, so neither a
 * scene nor a timer is needed.
 */
import { expect, test } from 'vitest';
import { flyStep } from './flyStep';
import { ringOf } from './particleEffect/ParticleEffectManager';

test.each([
  ['straight up', { x: 0, y: -90 }, { x: 0, y: -5 }],
  ['level', { x: 90, y: 0 }, { x: 10, y: 0 }],
  ['flat', { x: 100, y: 25 }, { x: 10, y: 2.5 }],
  ['steep', { x: 25, y: 100 }, { x: 1.25, y: 5 }],
  ['the last step', { x: 3, y: -1 }, { x: 3, y: -1 }],
  ['there already', { x: 0, y: 0 }, { x: 0, y: 0 }],
])('flies on a straight line: %s', (_, to, step) => {
  expect(flyStep({ x: 0, y: 0 }, to, 10, 5)).toEqual(step);
});

test.each([
  [1, 8, 50, 8, 500],
  [2, 6, 50, 24, 500],
  [3, 8, 500, 8, 50],
  [4, 6, 500, 24, 50],
  [7, 0, 0, 0, 0],
])('rings of type %i', (type, first, near, last, far) => {
  // Number of copies and rounded distance of the first from the middle; an unknown type gives an
  // empty ring, which the fallbacks turn into 0 and 0.
  const sizeOf = (n: number) => {
    const ring = ringOf(type, n);
    return [ring.length, Math.round(Math.hypot(ring[0]?.x ?? 0, ring[0]?.y ?? 0))];
  };
  expect([sizeOf(1), sizeOf(10)]).toEqual([
    [first, near],
    [last, far],
  ]);
});
