/*
 * Runs a realm with a clock of its own past the end of the festival and compares the letters of
 * two players, one who finished requests and one who did nothing.
 */
import { expect, test } from 'vitest';
import { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import { readRules } from '#server/host/readSources';
import { postOf } from '#server/players/Post';
import { samples } from '../../../../../../../.cache/samples';

const DAY = 86_400;
/** Lies in the first chest: two of it. */
const IN_CHEST = 207006;

test('requests that nobody has claimed when the festival ends still open its chests', () => {
  let now = Date.UTC(2026, 0, 5, 1) / 1000;
  const { activity, festTasks } = samples;
  const realm = new Realm({ rules: readRules(), samples: [activity, festTasks], now: () => now, start: { like: 60 } });
  // The idle player gets the same letters apart from the chest, so the difference of 2 can come
  // only from it.
  const [busy, idle] = ['甲守', '乙守'].map((name) => realm.accounts.create(name, name) as Role);
  // Gaining and paying the same amount leaves the bag as it was but counts as use.
  busy.gain('209102_30|206070_30');
  busy.pay('209102_30|206070_30');
  now += 7 * DAY;
  realm.tick();
  const gotBy = (role: Role): number =>
    postOf(role)
      .of(role)
      .flatMap(({ items }) => items)
      .reduce((sum, { itemcount, itemid }) => sum + (itemid === IN_CHEST ? Number(itemcount) : 0), 0);
  expect(gotBy(busy) - gotBy(idle)).toBe(2);
});
