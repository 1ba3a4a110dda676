import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { postOf } from '../players/Post';

const DAY = 86_400;
/** By then all that was earned before has come. */
const SETTLED = 21;
/** Prizes of contests, in which the line-up still fights, and gifts for levels and the stars of heroes, each of which comes once. */
const EARNED = ['夺魁赛奖励', '跨泽夺魁奖励', '同行礼', '升级有礼'];

test('whoever stays away gets no gifts for it', () => {
  let now = Date.UTC(2026, 11, 1, 1) / 1000;
  const log = { fault: (what: string, error: unknown) => expect.fail(`${what} ${error}`), unknown: () => {} };
  const realm = new Realm({
    rules: readRules(),
    samples: Object.values(samples),
    now: () => now,
    start: { level: 120 },
    allEvents: false,
    log,
  });
  const role = realm.accounts.create('远客', '远客') as Role;
  const line = realm.connect('game', { send: () => {}, close: () => {} });
  role.enter(line);
  line.close();
  const titles = new Set<string>();
  for (let day = 0; day < 2 * SETTLED; day++) {
    now += DAY;
    realm.tick();
    const today = postOf(role)
      .of(role)
      .filter(({ sent }) => sent === now);
    // What comes from now on has a letter of its own.
    if (day === SETTLED - 1) for (const mail of postOf(role).of(role)) mail.isRead = true;
    if (day >= SETTLED) for (const { from, title } of today) for (const name of from ?? [title]) titles.add(name);
  }
  expect([...titles].filter((title) => !EARNED.includes(title))).toEqual([]);
});
