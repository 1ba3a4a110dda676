/*
 * Checks what events send by mail to players who did not claim it themselves. Each test begins a
 * realm with its own clock, lets a role join and do its deeds, passes days, and then picks out
 * letters by the event named in their from field.
 */
import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { postOf } from '../players/Post';
import type { Sample } from '../sample';

const DAY = 86_400;

/** A server with these events, whose days pass when the story says so. */
function begin(features: readonly Sample[], allEvents: boolean) {
  // The realm reads this variable through its now function, so pass moves time for everything in
  // it.
  let now = 1_735_700_000;
  const all = [samples.activity, ...features];
  const realm = new Realm({ rules: readRules(), samples: all, now: () => now, allEvents, start: { like: 60 } });
  return {
    /** They are there for a moment. */
    join: (name: string) => {
      const role = realm.accounts.create(name, name) as Role;
      const line = realm.connect('game', { send: () => {}, close: () => {} });
      role.enter(line);
      line.close();
      return role;
    },
    // Several days are one jump with a single tick, not one tick for each day.
    pass: (days = 1) => {
      now += days * DAY;
      realm.tick();
    },
  };
}
/**
 * All items of a matching letter are taken, also where its from names further events.
 */
const giftsOf = (role: Role, event: string) =>
  postOf(role)
    .of(role)
    .filter(({ from }) => from?.includes(event))
    .flatMap(({ items }) => items);

test.each([1, 3])('who was here on %i of eight days has the gifts of no more', (days) => {
  const { join, pass } = begin([samples.newServer], false);
  const role = join('甲守');
  for (let day = 1; day <= 8; day++) {
    // The deed comes before the day passes, so it counts for the day that is about to end.
    if (day <= days) role.did('login');
    pass();
  }
  // Two other things lie there each day.
  expect(giftsOf(role, '八日登录')).toHaveLength(2 * days);
});

test('requests that nobody has claimed when a festival ends still open its chests', () => {
  const { join, pass } = begin([samples.festTasks], true);
  const busy = join('甲守');
  busy.gain('209102_30|206070_30');
  // What was gained is spent at once, so the stock is back where it began and only the spending
  // remains.
  busy.pay('209102_30|206070_30');
  pass(7);
  // Only the first chest holds it.
  expect(giftsOf(busy, '守墓托付').map(({ itemid }) => itemid)).toContain(207006);
});

test('each day on the path of the god ends with its own letter, also when daily tasks are paid at the same time', () => {
  const { join, pass } = begin([samples.questPath, samples.task], true);
  const role = join('甲守');
  for (let day = 0; day < 7; day++) {
    role.did('login');
    role.did('quickHunt', 10);
    pass();
  }
  const letters = postOf(role)
    .of(role)
    .filter(({ from }) => from?.includes('寻神之路'));
  // Letters are counted, not items: two days put into one letter would give fewer than seven.
  expect(letters).toHaveLength(7);
});
