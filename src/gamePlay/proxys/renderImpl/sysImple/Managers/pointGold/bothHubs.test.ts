import { expect, test } from 'vitest';
import { Events, postOf, sample } from '#sample';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import pointGold from './pointGold.sample';

const DAY = 86_400;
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
  const clock = { now: 1_735_704_000 };
  const realm = new Realm({
    rules: readRules(),
    samples: [activity, pointGold],
    now: () => clock.now,
    start: { like: 30 },
    allEvents: false,
  });
  const create = (name: string) => realm.accounts.create(name, name) as Role;
  const prizes = (role: Role) =>
    postOf(role)
      .of(role)
      .filter(({ title }) => title === '排名奖励').length;
  const early = create('甲守');
  const roles = [early];
  const live = (days: number) => {
    for (let day = 0; day < days; day++) {
      for (const role of roles) role.did('goldBuy', 60);
      clock.now += DAY;
      realm.tick();
    }
  };
  live(LATER);
  const late = create('乙守');
  roles.push(late);
  live(2);
  expect([prizes(early), prizes(late)]).toEqual([1, 0]);
  live(5);
  expect([prizes(early), prizes(late)]).toEqual([2, 1]);
});
