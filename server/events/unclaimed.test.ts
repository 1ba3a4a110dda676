import { expect, test } from 'vitest';
import type { Sends } from '#netData';
import { samples } from '../../.cache/samples';
import { GoalState } from '../GoalState';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import type { Deed } from '../Player';
import { postOf } from '../players/Post';
import { Events } from './Events';

const rules = readRules();
const DAY = 86_400;
/** Two rounds of most events. */
const DAYS = 15;
/** Until all of them are over. */
const REST = 14;
const deeds: Readonly<Record<string, number>> = {
  arenaFight: 20,
  costYb: 3000,
  dailyTrial: 10,
  expedition: 20,
  friendGift: 20,
  guildDonate: 1,
  huntReward: 5,
  order: 5,
  quickHunt: 6,
  shopBuy: 20,
  stargaze: 40,
  summonTimes: 45,
  towerFight: 9,
  towerFloor: 1,
};
const used = '209102_12|206070_30|206006_20';
/** Claims that events have of their own: the table of what is claimed, its request, and how that names a row. */
const claims = [
  ['mydb_jieqingtuofu_tbl', '28.80', 'nindex'],
  ['mydb_xunzetongle_tbl', '28.88', 'taskid'],
  ['mydb_xunxianzhilu_tbl', '28.76', 'nIndex'],
  ['mydb_nianshourenwu_tbl', '16.82', 'index'],
] as const;
const TASK = 2;
/** Passes take them each midnight, whoever has claimed them. */
const PASS_POINTS = ['646643', '701176'];
/** Depends on the place, which only one of them can have. */
const PRIZE = '排名奖励';

type Gifts = Map<string, number>;

const addTo = (gifts: Gifts, item: number | string, count: number): void =>
  void gifts.set(`${item}`, (gifts.get(`${item}`) ?? 0) + count);

function claimAll(role: Role): void {
  const ask = (cmd: keyof Sends, body: object) => role.answer(cmd, body as never);
  for (const row of rules.book.table('mydb_meirimubiao_tbl')) ask('9.11', { theindex: row['Index|d'] });
  for (const tasktype of [0, 1]) ask('9.13', { tasktype });
  for (const [table, cmd, key] of claims)
    for (const row of rules.book.table(table)) ask(cmd, { optype: TASK, [key]: row['序号|d'] });
  ask('28.21', {});
  const events = (Events.of(role) as unknown as { _events: Map<string, ReturnType<Events['get']>> })._events;
  for (const { detail, id } of events.values())
    for (const { status, subid } of detail.infos ?? [])
      if (id && status === GoalState.REACHED) ask('28.12', { mainid: id, subid, num: 1 });
}

test('who claims nothing gets by mail what others have claimed', { timeout: 300_000 }, () => {
  let now = Date.UTC(2026, 0, 5, 1) / 1000;
  const log = { fault: (what: string, error: unknown) => expect.fail(`${what} ${error}`), unknown: () => {} };
  const all = Object.values(samples);
  const realm = new Realm({ rules, samples: all, now: () => now, start: { like: 100 }, log });
  const players = ['甲守', '乙守'].map((name) => {
    const role = realm.accounts.create(name, name) as Role;
    const line = realm.connect('game', { send: () => {}, close: () => {} });
    role.enter(line);
    line.close();
    return { role, gifts: new Map() as Gifts };
  });
  const [eager] = players;
  for (let day = 0; day < DAYS + REST; day++) {
    for (const { role } of day < DAYS ? players : []) {
      role.did('login');
      role.did('loginDays');
      role.gain(used);
      role.pay(used);
      for (const [deed, count] of Object.entries(deeds)) role.did(deed as Deed, count);
    }
    if (day < DAYS) {
      const { gain } = eager.role;
      eager.role.gain = (items) => {
        for (const [item, count] of items
          .split('|')
          .filter(Boolean)
          .map((each) => each.split('_')))
          addTo(eager.gifts, item, Number(count));
        return gain.call(eager.role, items);
      };
      // Some are reached by claiming others.
      for (let i = 0; i < 3; i++) claimAll(eager.role);
      eager.role.gain = gain;
    }
    now += DAY;
    realm.tick();
    for (const { gifts, role } of players)
      for (const mail of postOf(role).of(role)) {
        if (mail.title !== PRIZE)
          for (const { itemcount, itemid } of mail.items) addTo(gifts, itemid, Number(itemcount));
        postOf(role).remove(role, mail);
      }
  }
  const [claimed, mailed] = players.map(({ gifts }) => gifts);
  for (const points of PASS_POINTS) claimed.delete(points);
  expect(mailed).toEqual(claimed);
});
