import { expect, test } from 'vitest';
import { samples } from '../../.cache/samples';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';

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
