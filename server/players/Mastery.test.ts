import { expect, test } from 'vitest';
import type { Player } from '../Player';
import { Mastery } from './Mastery';

test('the last step finishes what was begun; from then on a week of days does as much again', () => {
  let done = 0;
  let left = 2;
  const player = { today: 0, did: (_: string, count: number) => (done += count) } as unknown as Player & {
    today: number;
  };
  const mastery = new Mastery(player, 'arrayTrain', 60, () => left === 0);
  const step = (): number => {
    left = Math.max(0, left - 1);
    mastery.step();
    return done;
  };
  expect([step(), step(), step()]).toEqual([0, 60, 60]);
  done = 0;
  for (const day of [1, 1, 2, 3, 4, 5, 6, 7]) {
    Object.assign(player, { today: day });
    mastery.passes();
  }
  expect(done).toBeGreaterThanOrEqual(60);
  expect(done).toBeLessThan(70);
});
