/*
 * Follows event tokens past the end of the shelf that takes them: they stay while it is open, and
 * turn into gold by letter afterwards, even if they arrive late. The second test calls the
 * exchange directly for two tokens.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { postOf } from '../players/Post';
import { cashIn } from '../shops/Payment';
import { Events } from './Events';

const DAY = 86_400;

test.each([
  [673200, 49, 116],
  [673400, 75, 209],
])('tokens %i that a letter brings after their shelf has closed become gold, too', (token, type, subType) => {
  const { activity, luckyNianMonster, nianMonster } = samples;
  const realm = new TestRealm([activity, luckyNianMonster, nianMonster], { allEvents: false, start: { like: 100 } });
  const [role] = realm.join('甲守');
  const next = (): void => {
    realm.clock.now += DAY;
    realm.tick();
  };
  const shelf = Events.of(role).get(type, subType);
  while (!shelf.id) next();
  role.gain(`${token}_5`);
  next();
  // A day has passed with the shelf open, and nothing may have been exchanged yet.
  expect(role.count(token)).toBe(5);
  while (shelf.id) next();
  role.gain(`${token}_7`);
  next();
  const gold = postOf(role)
    .of(role)
    .filter(({ title }) => title.endsWith('换灵贝'))
    .flatMap(({ items }) => items.map(({ itemcount }) => Number(itemcount)));
  // Each token is worth 50: the five held at closing bring 250, the seven gained later 350, in
  // separate letters.
  expect([role.count(token), gold]).toEqual([0, [250, 350]]);
});

test('shelves that close on the same day write one letter', () => {
  const [role] = new TestRealm([]).join('甲守');
  role.gain('673200_5|673400_7');
  for (const token of [673200, 673400]) cashIn(role, token);
  const letters = postOf(role).of(role);
  // Both tokens share one item of gold: (5 + 7) × 50 = 600.
  expect(letters.map(({ items }) => items.map(({ itemcount }) => Number(itemcount)))).toEqual([[600]]);
});
