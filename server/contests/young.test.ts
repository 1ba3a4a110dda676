import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { Contest } from './Contest';

const DAY = 86_400;

test('on a young server nobody stands where no player can have come; stronger ones follow from day to day', () => {
  const realm = new TestRealm([], { opensToday: true });
  const [player] = realm.join('甲守');
  const contest = Contest.of(player, 'young', { begin: (share) => 1000 * share });
  const highest = () => Math.max(...contest.list.map(({ person }) => person.level));
  const levels = [0, 6, 30, 110].map((day) => {
    realm.clock.now += day * DAY;
    return highest();
  });
  expect(levels[0]).toBeLessThanOrEqual(50);
  expect(levels.toSorted((a, b) => a - b)).toEqual(levels);
  expect(levels[3]).toBe(120);
});
