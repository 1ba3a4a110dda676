import { expect, test } from 'vitest';
import { rewardTiers } from './rewardTiers';

test.each([
  [0, []],
  [1, [1]],
  [2, [10]],
  [10, [10]],
  [51, []],
])('place %i gets what its own row says', (place, mine) => {
  const rows = [1, 10, 50].map((id) => ({ id, rwd: [] }));
  expect(
    rewardTiers(rows, place)
      .filter(({ isMine }) => isMine)
      .map(({ id }) => id),
  ).toEqual(mine);
});
