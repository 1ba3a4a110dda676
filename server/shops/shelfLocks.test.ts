import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { Events } from '../events/Events';

const DAY = 86_400;
const DAYS = 80;
const LANTERN = 673080;
/** Its number in the shop. */
const GOODS = 33;
/** Jade for 328 yuan. */
const PAID = 6;

test('lanterns are sold on the days of their night, and on no others', () => {
  const realm = new TestRealm(Object.values(samples), { allEvents: false, start: { like: 60 } });
  const [role] = realm.join('甲守');
  role.paid(PAID);
  const night = Events.of(role).get(11, 101);
  const days = { sold: 0, open: 0 };
  for (let day = 0; day < DAYS; day++) {
    const before = role.count(LANTERN);
    role.answer('4.19', { index: GOODS, num: 1, shoptype: 0 } as never);
    if (role.count(LANTERN) > before) days.sold += night.id ? 1 : Number.NaN;
    days.open += Number(night.id > 0);
    realm.clock.now += DAY;
    realm.tick();
  }
  expect(days.open).toBeGreaterThan(0);
  expect(days.sold).toBe(days.open);
});
