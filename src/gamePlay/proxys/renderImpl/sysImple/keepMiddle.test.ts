import { beforeEach, expect, it } from 'vitest';
import { Box, create, resetEngine, Sprite } from '#engine';
import { keepMiddle } from './keepMiddle';

beforeEach(resetEngine);

it.each([
  ['keeps what stood in the middle of a tall phone', -700, 1334, -845],
  ['ends where the map ends', -1175, 1834, -966],
  ['begins where it begins', 0, 1834, 0],
])('a map that is turned %s', (_, y, high, then) => {
  const window = create(Box, { width: 750, height: 1625 });
  const map = create(Sprite, { width: 750, height: 2800, y });
  keepMiddle(map, window);
  expect(map.y).toBe(y);
  window.height = high;
  keepMiddle(map, window);
  expect(map.y).toBe(then);
});
