/*
 * Plays whole contests in a test realm by signing roles up, moving its clock and letting each role
 * pass, then checks what the client hears. Time does not act alone: the roles must pass after the
 * clock has moved.
 */
import { expect, test } from 'vitest';
import { postOf } from '#sample';
import type { Role } from '#server/game/Role';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import supremeBat from './supremeBat.sample';
import { SupremeAsk } from './supremeRules';

const HOUR = 3600;

test('two of a camp meet in its contest, see each other in its ranking, and both have a prize', () => {
  const realm = new TestRealm([supremeBat]);
  const roles = realm.join('甲守', '乙守');
  for (const who of roles) realm.enter(who);
  for (const who of roles) who.answer('32.24', { operate: SupremeAsk.Application } as never);
  // Stops at 9 and then at 10 hours, with both roles passing at each stop, so the contest is met
  // on its way and not just at its end.
  for (const hours of [9, 1]) {
    realm.clock.now += hours * HOUR;
    for (const who of roles) who.pass();
  }
  const [one] = roles;
  const { last } = hear(one);
  one.answer('32.24', { operate: SupremeAsk.Rank } as never);
  const { player } = last('32.24').rankinfo;
  const names = player.map(({ name }: Role) => name);
  expect(roles.map(({ name }) => names.includes(name))).toEqual([true, true]);
  expect(roles.map((who) => postOf(who).of(who).length)).toEqual([1, 1]);
});

test('however many sign up, nobody misses a round of the trial', () => {
  const realm = new TestRealm([supremeBat]);
  // An odd number cannot be paired off evenly, which puts the byes to the test.
  const roles = realm.join(...Array.from({ length: 33 }, (_, i) => `守擂人${i}`));
  for (const who of roles) {
    realm.enter(who);
    who.answer('32.24', { operate: SupremeAsk.Application } as never);
  }
  realm.clock.now += 9.5 * HOUR;
  const fought = roles.map((who) => {
    who.pass();
    const { last } = hear(who);
    who.answer('32.24', { operate: SupremeAsk.MyAllFight } as never);
    return last('32.24').battleinfo.length;
  });
  // The set folds equal counts together, so a single role with 4 or 6 fights would add a second
  // value and fail the test.
  expect(new Set(fought)).toEqual(new Set([5]));
});
