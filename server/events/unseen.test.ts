import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { postOf } from '../players/Post';

const DAY = 86_400;
const EVENT = '闯关七日';

test.each([
  [12, false],
  [100, true],
])('who ends an event on level %i has letters about it: %s', (like, knows) => {
  const { activity, loopEvents } = samples;
  const realm = new TestRealm([activity, loopEvents], { start: { like } });
  const [role] = realm.join('甲守');
  for (let day = 0; day < 8; day++) {
    role.did('dailyTrial', 50);
    realm.clock.now += DAY;
    realm.tick();
  }
  const letters = postOf(role).of(role);
  const told = [
    letters.some(({ from }) => from?.includes(EVENT)),
    letters.some(({ text }) => text.includes(`《${EVENT}》`)),
  ];
  expect(told).toEqual([knows, knows]);
});

test.each([1, 3])('who was here on %i of eight days has the gifts of no more', (days) => {
  const { activity, newServer } = samples;
  const realm = new TestRealm([activity, newServer], { allEvents: false, start: { like: 1 } });
  const [role] = realm.join('甲守');
  for (let day = 1; day <= 8; day++) {
    if (day <= days) role.did('login');
    realm.clock.now += DAY;
    realm.tick();
  }
  const gifts = postOf(role)
    .of(role)
    .filter(({ from }) => from?.includes('新人八日'))
    .flatMap(({ items }) => items);
  // Two other things lie there each day.
  expect(gifts).toHaveLength(2 * days);
});
