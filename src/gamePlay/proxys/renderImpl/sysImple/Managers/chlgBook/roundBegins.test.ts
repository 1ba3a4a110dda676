import { expect, test } from 'vitest';
import { ROLE_EXPERIENCE } from '#game';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import chlgBook from './chlgBook.sample';

test('the time for a hidden gate counts from when the book opens, also for who gains many levels at once', () => {
  const realm = new TestRealm([chlgBook], { start: {} });
  const { clock } = realm;
  const [role] = realm.join('甲守');
  realm.enter(role);
  clock.now += 3600;
  role.gain(`${ROLE_EXPERIENCE}_100000000`);
  expect(role.level).toBeGreaterThan(30);
  const { last } = hear(role);
  realm.enter(role);
  expect(last('9.36')).toMatchObject({ beginSec: clock.now });
});
