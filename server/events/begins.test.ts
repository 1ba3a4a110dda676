/*
 * Checks that a payment settled on the eve of an event earns none of its mailed items, while one
 * settled once it runs does.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { postOf } from '../players/Post';
import { Events } from './Events';

const STAR = 701172;

test('what was paid on the day before an event begins brings nothing of it', () => {
  const realm = new TestRealm([samples.activity, samples.fengshenBox], { allEvents: false, start: { like: 100 } });
  const [role] = realm.join('甲守');
  const packs = Events.of(role).get(63, 146);
  const payThrough = (): void => {
    role.orders.settle(role.orders.place(6)!);
    realm.skipDay();
  };
  const hasStars = (): boolean =>
    postOf(role)
      .of(role)
      .some(({ items }) => items.some(({ itemid }) => Number(itemid) === STAR));
  // The skip that gives the event its id ends the loop, so the last payment made here belongs to
  // the day before.
  while (!packs.id) payThrough();
  expect(hasStars()).toBe(false);
  payThrough();
  expect(hasStars()).toBe(true);
});
