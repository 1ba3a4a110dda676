import { expect, test, vi } from 'vitest';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';

const DAY = 86_400;
const CHEST = 57;
const WISHED = 72;
const OVER = 7;

test.each([CHEST, WISHED])('who still draws from pool %i after its event hears that it is over', (choukatype) => {
  const log = { fault: () => {}, unknown: () => {} };
  const start = { like: 60, level: 200 };
  const realm = new Realm({
    rules: readRules(),
    samples: Object.values(samples),
    start,
    log,
    allEvents: false,
    now: () => 1e9,
  });
  const role = realm.accounts.create('a', '守钟人') as Role;
  const told: unknown[] = [];
  role.send = (cmd, body) => void told.push([cmd, body]);
  role.answer('3.62', { choukatype, counttype: 0 } as never);
  expect(told).toEqual([['2.6', { maincmd: 3, subcmd: 63, code: OVER }]]);
});

test('chests that were opened count on when their event comes again, as its rules promise', () => {
  // Always something common.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const realm = new TestRealm([samples.activity, samples.treasures], { allEvents: false });
  const [role] = realm.join('守钟人');
  const { last } = hear(role);
  const opened: number[] = [];
  for (let day = 0; day < 35; day++) {
    role.answer('3.62', { choukatype: CHEST, counttype: 0 } as never);
    if (last('2.6')?.code === 0) opened.push(day);
    realm.clock.now += DAY;
    realm.tick();
  }
  vi.restoreAllMocks();
  const hasRested = opened.some((day, i) => i > 0 && day > opened[i - 1] + 1);
  const { oainstime } = last('3.64').infos.find(({ choukatype }: { choukatype: number }) => choukatype === CHEST);
  expect([hasRested, oainstime]).toEqual([true, opened.length]);
});
