/*
 * Checks that the ranking which two events share pays each role once for each event that ends.
 * Days pass one at a time, each with purchases by all roles, and letters are counted as they are
 * sent.
 */
import { expect, test, vi } from 'vitest';
import { Events, postOf, sample } from '#sample';
import type { Role } from '#server/game/Role';
import { TestRealm } from '#test/TestRealm';
import pointGold from './pointGold.sample';

const DAY = 86_400;
/** Days that the server is old before anybody plays. */
const QUIET = 9;
/** The event of the limited hub begins. */
const LATER = 5;

const activity = sample((player) => {
  const events = Events.of(player);
  events.turn();
  return {
    newDay: (isNewWeek) => events.newDay(isNewWeek),
    did: (what, count) => events.did(what, count),
  };
});

test('each event pays for its places when it ends, and never twice for the same', () => {
  const realm = new TestRealm([activity, pointGold], { start: { like: 30 }, allEvents: false });
  realm.clock.now += QUIET * DAY;
  const [early] = realm.join('甲守');
  const roles = [early];
  // Letters that say the same become one while nobody reads them.
  const sent = vi.spyOn(postOf(early), 'send');
  const prizes = (role: Role) =>
    sent.mock.calls.filter(([to, { title }]) => to === role && title === '排名奖励').length;
  const live = (days: number) => {
    for (let day = 0; day < days; day++) {
      for (const role of roles) role.did('goldBuy', 60);
      realm.clock.now += DAY;
      realm.tick();
    }
  };
  live(LATER);
  const [late] = realm.join('乙守');
  roles.push(late);
  live(2);
  // Seven days in, the early role has had one event end; the late one has been there for two days.
  expect([prizes(early), prizes(late)]).toEqual([1, 0]);
  live(5);
  // That makes twelve days for the early role and seven for the late one, and each has one prize
  // more.
  expect([prizes(early), prizes(late)]).toEqual([2, 1]);
});
