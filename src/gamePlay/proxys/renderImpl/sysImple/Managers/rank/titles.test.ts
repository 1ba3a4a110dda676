import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import rank from './rank.sample';

const DAY = 86_400;

test.each([1, 8])('the first of a new server have their titles, also when it slept: %i days at a time', (days) => {
  const realm = new TestRealm([rank], { opensToday: true, start: { like: 150, level: 1 } });
  const [player] = realm.join('甲守');
  for (let day = 0; day < 8; day += days) {
    realm.clock.now += days * DAY;
    realm.tick();
  }
  // Of the first day and of the first week: power.
  expect([21, 24].map((title) => player.done(`title${title}`))).toEqual([1, 1]);
});
