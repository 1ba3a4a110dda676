import { expect, it } from 'vitest';
import { fillOf } from './climb';

it.each([
  [0, 0, 0],
  [50, 0, 1 / 6],
  [100, 0, 1 / 3],
  [200, 0, 1 / 2],
  [900, 0, 1],
  [100, -0.5, 0.2],
])('%i points with a lead of %d fill the bar to %d', (points, lead, fill) => {
  expect(fillOf(points, [100, 300, 600], lead)).toBeCloseTo(fill);
});
