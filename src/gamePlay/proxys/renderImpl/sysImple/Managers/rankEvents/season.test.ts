import { expect, test } from 'vitest';
import { Events, sample } from '#sample';
import { TestRealm } from '#test/TestRealm';
import rankEvents from './rankEvents.sample';

const DAY = 86_400;
/** Until the server has been through all seasons. */
const DAYS = 130;
const ACROSS = 59;
const SEASONS = [140, 153, 160, 167];

const activity = sample((player) => {
  const events = Events.of(player);
  events.turn();
  return { newDay: (isNewWeek) => events.newDay(isNewWeek) };
});

test('a ranking across servers keeps its season to the end, however old the server grows meanwhile', () => {
  const realm = new TestRealm([activity, rankEvents]);
  const [role] = realm.join('甲守');
  const runs = new Map<number, Set<number>>();
  for (let day = 0; day < DAYS; day++) {
    const events = SEASONS.map((subType) => Events.of(role).get(ACROSS, subType));
    const { begintime } = events[0];
    const open = events.findIndex(({ isOpen }) => isOpen);
    runs.set(begintime, (runs.get(begintime) ?? new Set()).add(SEASONS[open]));
    realm.clock.now += DAY;
    realm.tick();
  }
  const seasons = [...runs.values()].map((seen) => [...seen]);
  expect([...new Set(seasons.flat())]).toEqual(SEASONS);
  expect(seasons.filter(({ length }) => length > 1)).toEqual([]);
});
