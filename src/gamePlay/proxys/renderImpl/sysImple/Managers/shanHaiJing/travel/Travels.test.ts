import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { ENERGY } from '../seasRules';
import shanHaiJing from '../shanHaiJing.sample';

const HOUR = 3600;
/** The pack that brings the privilege. */
const PACK = 9;

test('who is away travels on until the privilege ends, and saves up strength from then on', () => {
  const realm = new TestRealm([shanHaiJing]);
  const [role] = realm.join('甲行');
  const line = realm.enter(role);
  role.privileges.set(PACK, realm.clock.now + 2.5 * HOUR);
  role.answer('2.190', { chapter: 1, auto: true } as never);
  expect(role.count(ENERGY)).toBe(0);
  line.close();
  realm.clock.now += 6 * HOUR;
  realm.tick();
  realm.enter(role);
  // Ten come back in an hour, and a travel takes as many.
  expect([role.count(ENERGY), role.done('seasTravel')]).toEqual([40, 12]);
});
