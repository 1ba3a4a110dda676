import { expect, test, vi } from 'vitest';
import type { Answer } from '#game';
import type { Sends } from '#netData';
import { samples } from '../../.cache/samples';
import { GoalState } from '../GoalState';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { numbers } from '../lists';
import type { Deed } from '../Player';
import type { Event, EventItem } from './Event';
import { Events } from './Events';

const rules = readRules();
const DAYS = 63;
const DAY = 86_400;
/** Of somebody who has played for some days. */
const LEVEL = 100;
const JADE = 2500;

type Pace = Readonly<Record<string, number>>;

/** What an eager player does in a day who never pays: measured by living the first days of one. */
const free: Pace = {
  arenaFight: 20,
  craft: 3,
  costYb: JADE,
  dailyTask: 14,
  dailyTasksDone: 1,
  dailyTrial: 10,
  expedition: 20,
  fairyDraw: 4,
  friendGift: 20,
  goldBuy: 7,
  guildBoss: 3,
  guildDonate: 1,
  guildTask: 9,
  heroLevel: 30,
  heroPiece: 1,
  heroRank: 1,
  heroResolve: 1,
  heroStar: 1,
  huntMinutes: 1440,
  huntReward: 30,
  login: 1,
  loginDays: 1,
  order: 10,
  orderRefresh: 6,
  quickHunt: 6,
  shopBuy: 20,
  star5: 3,
  star6: 1,
  star7: 0.3,
  star8: 0.2,
  summonTimes: 45,
  towerFight: 9,
  towerFloor: 1,
  wheel: 3,
  worldBoss: 3,
};
/** Whoever buys all that events sell calls more heroes, and has the rights of a high VIP rank. */
const paying: Pace = {
  ...free,
  goldBuy: 12,
  order: 18,
  orderRefresh: 20,
  quickHunt: 10,
  star9: 0.2,
  star10: 0.2,
  summonTimes: 80,
};
/** The first day is worth a week, and the story ends with it. */
const first: Pace = { stagePass: 60, stageFight: 60, star5: 30, star6: 16, star7: 3, star8: 1, heroLevel: 700 };
/** Counted by the samples themselves. */
const counted = ['appraise', 'festHunt', 'festRequest', 'recharged'];
/** Daily tasks that are claimed. */
const tasks = ['arenaFight', 'dailyTrial', 'quickHunt'];
/** Items that are used up on the way. */
const used = '209102_10|206006_10|206070_10|209001_1';

/** Draws that events offer, by window: in tens first, each as often as there may be tokens for it. */
const draws: readonly (readonly [window: number, cmd: keyof Sends, times: number, ...bodies: object[]])[] = [
  [10, '13.57', 4, { type: 1 }, { type: 0 }],
  [16, '3.140', 4, { querytype: 0, queryparm1: 1 }, { querytype: 0 }],
  [46, '28.139', 4, { optype: 3 }, { optype: 2 }],
  [51, '28.155', 4, { optype: 2 }, { optype: 1 }],
  [54, '28.163', 4, { optype: 2 }, { optype: 1 }],
  [2, '2.94', 2, { optype: 4 }, { optype: 3 }, { optype: 2 }, { optype: 0 }],
  [56, '28.243', 4, { operate: 0, param: 10 }, { operate: 0, param: 1 }],
  [11, '28.118', 4, { optype: 1, cjtype: 1 }, { optype: 1, cjtype: 0 }],
  // A stone is opened, and exchanged for what it is.
  [27, '3.156', 8, { querytype: 0 }, { querytype: 1 }],
  // Bags are opened to the last row, and the best is taken.
  ...Array.from({ length: 6 }, () => [
    [17, '28.62', 9, { nPos: 1 }] as const,
    [17, '28.63', 1, { nIndex: 4 }] as const,
  ]).flat(),
];
/** The way around the marsh, at both festivals: what is asked of it, and the dice among the pedlar's goods. */
const MARSH = [11, 45];
const Walk = { ROLL: 0, REFRESH: 4, BUY: 5 } as const;
const DICE = [5001, 5002];
const ROLLS = 30;
/** A choice, battles with lent heroes, and heroes to be met: goals that no deed counts. */
const others = [65114001, 64920001, 64668001];

/** Goes through the calendar, claims all, draws with whatever there is, and buys each pack of events or none. */
class Visitor {
  readonly role: Role;
  /** Goals that were reached, and wares that could be paid. */
  readonly reached = new Set<number>();
  /** What there was, and how far they came. */
  readonly seen = new Map<number, { readonly event: string; readonly item: EventItem; best: number }>();
  /** What was counted or claimed when a run had only just begun. */
  readonly stale: string[] = [];
  private readonly _begun = new Map<number, number>();
  /** The most around the marsh at one festival. */
  rounds = 0;
  /** How far passes went, as a share of their ladder. */
  readonly passes = new Map<number, number>();
  private _goods: Answer<'4.38'>['goods'] = [];
  private _now = Date.UTC(2026, 0, 5, 1) / 1000;

  constructor(private readonly _pays: boolean) {
    const log = { fault: (what: string, error: unknown) => expect.fail(`${what} ${error}`), unknown: () => {} };
    const now = () => this._now;
    const all = Object.values(samples);
    const realm = new Realm({ rules, samples: all, now, allEvents: false, start: { like: LEVEL }, log });
    this.role = realm.accounts.create('a', '守钟人') as Role;
    this.role.send = ((cmd: string, body: Answer<'28.85'> & Answer<'4.38'> & Answer<'13.39'>) => {
      if (cmd === '28.85') this.rounds = Math.max(this.rounds, body.finishedrounds ?? 0);
      if (cmd === '4.38') this._goods = body.goods;
      if (cmd === '13.39') for (const pass of body.info ?? []) this._climb(pass);
    }) as Role['send'];
    this._do(first);
    for (let day = 0; day < DAYS; day++) {
      this._live();
      this._now += DAY;
      realm.tick();
    }
  }

  private _climb({ score = 0, step = 0, type = 0 }: NonNullable<Answer<'13.39'>['info']>[number]): void {
    const last = rules.book
      .table('mydb_ZhanLing_tbl')
      .findLast((row) => row['战令类型|d'] === type && row['轮数|d'] === step)?.['领取条件值|d'];
    if (last && score) this.passes.set(type, Math.max(this.passes.get(type) ?? 0, score / last));
  }

  private _do(deeds: Pace): void {
    for (const [deed, count] of Object.entries(deeds)) this.role.did(deed as Deed, count);
  }

  private _ask(cmd: keyof Sends, body: object): void {
    this.role.answer(cmd, body as never);
  }

  /** Whatever an event counted or gave the last time says nothing about this one. */
  private _begin(): void {
    for (const event of this._events) {
      const { begintime, id, items, name } = event;
      if (this._begun.get(id) === begintime) continue;
      // The first runs may find what was there before them, such as the player's level.
      const left = this._begun.has(id) ? items.filter((item) => event.countOf(item) || event.claimed(item)) : [];
      this._begun.set(id, begintime);
      this.stale.push(...left.map((item) => `${name}: row ${item['索引|d']}`));
    }
  }

  private _live(): void {
    this._begin();
    this.role.gain(`701002_${JADE}|${used}`);
    this.role.pay(used);
    this._do(this._pays ? paying : free);
    this._do(Object.fromEntries(tasks.map((task) => [`dailyTask ${task}`, 1])));
    if (this._pays) this._buy();
    this._claim();
    this._choose();
    const windows = new Set(this._running.map(([key]) => Number(key.split('_')[0])));
    for (const [window, cmd, times, ...bodies] of draws)
      for (let i = 0; i < times && windows.has(window); i++) for (const body of bodies) this._ask(cmd, body);
    if (MARSH.some((window) => windows.has(window))) this._walk();
    if (windows.has(11)) {
      for (const { '序号|d': nindex } of rules.book.table('mydb_jieqingtuofu_tbl')) this._ask('28.80', { nindex });
      for (const { '序号|d': taskid } of rules.book.table('mydb_xunzetongle_tbl')) this._ask('28.88', { taskid });
    }
    if (windows.has(24))
      for (const { '序号|d': nIndex } of rules.book.table('mydb_xunxianzhilu_tbl')) this._ask('28.76', { nIndex });
    this._claim();
  }

  /** As long as there are dice; the pedlar has more. */
  private _walk(): void {
    const ask = (opttype: number, param1 = 0): void => this._ask('28.84', { opttype, param1 });
    for (let i = 0; i < ROLLS; i++) {
      ask(i < 2 ? Walk.REFRESH : Walk.ROLL);
      for (const { bBuy, i64Id, nIndex } of this._goods ?? [])
        if (!bBuy && DICE.includes(nIndex ?? 0)) ask(Walk.BUY, Number(i64Id));
    }
  }

  /** Whom the whistle calls, and what lies on the plates. */
  private _choose(): void {
    const [pet] = rules.book.table('mydb_zhanlingzixuan_tbl');
    this._ask('28.243', { operate: 1, param: Number(pet['战灵碎片id|s'].split('_')[0]) });
    const items = rules.book.table('mydb_caipanjiangchi_tbl').flatMap((tier) =>
      numbers(tier['奖池|s'])
        .slice(0, tier['可选奖励数量|d'])
        .map(([itemid, itemcount]) => ({ itemid, itemcount, type: tier['奖池类型|d'] })),
    );
    this._ask('28.118', { optype: 0, items });
  }

  private _buy(): void {
    const running = new Set(this._events.map(({ id }) => `${id}`));
    for (const pack of rules.book.table('mydb_rmblibao_tbl'))
      if (running.has(pack['活动主id|s']) && this.role.sells(pack['充值编号|d'])) this.role.paid(pack['充值编号|d']);
  }

  /** By "window_subtype". */
  private get _running(): readonly (readonly [string, Event])[] {
    const all = (Events.of(this.role) as unknown as { _events: Map<string, Event> })._events;
    return [...all].filter(([, { id }]) => id > 0);
  }
  private get _events(): readonly Event[] {
    return this._running.map(([, event]) => event);
  }

  private _claim(): void {
    this._ask('28.21', {});
    for (const event of this._events) {
      const { infos = [] } = event.detail;
      for (const [i, item] of event.items.entries()) {
        const id = item['索引|d'];
        const price = priceOf(event, item);
        // All else is read by its window alone.
        if (others.includes(event.id) || (!price && !event.rules.count && !item['关键字4描述|s'])) continue;
        const known = this.seen.get(id) ?? { event: event.name, item, best: 0 };
        this.seen.set(id, known);
        known.best = Math.max(known.best, price ? this.role.count(numbers(price)[0][0]) : (infos[i].oavalue ?? 0));
        const canPay = !!price && numbers(price).every(([token, count]) => this.role.count(token) >= count);
        if (canPay || infos[i].status !== GoalState.OPEN) this.reached.add(id);
        if (infos[i].status === GoalState.REACHED)
          this._ask('28.12', { mainid: event.id, subid: item['子条目|d'], num: 1 });
      }
    }
  }
}

const priceOf = (event: Event, item: EventItem): string =>
  (event as unknown as { _priceOf(item: EventItem): string })._priceOf(item);

test('all that events ask for and sell can be reached in nine weeks, by who never pays or by who does, and each run begins anew', {
  timeout: 300_000,
}, () => {
  let seed = 7;
  vi.spyOn(Math, 'random').mockImplementation(() => {
    seed = (Math.imul(seed, 1_664_525) + 1_013_904_223) >>> 0;
    return seed / 2 ** 32;
  });
  const visitors = [new Visitor(false), new Visitor(true)];
  const isKnown = (deed: string): boolean => !deed || deed in paying || deed in first || counted.includes(deed);
  const missed = [...visitors[1].seen].flatMap(([id, { best, event, item }]) => {
    const { '关键字1|d': need, '关键字4描述|s': deed, '奖励物品（战）|s': gift } = item;
    // How fast heroes and their gear grow is another matter.
    if (!gift || !isKnown(deed) || visitors.some(({ reached }) => reached.has(id))) return [];
    return `${event}: row ${id} asks for ${need} ${deed}, and nobody has more than ${best}`;
  });
  expect(missed).toEqual([]);
  expect(visitors.flatMap(({ stale }) => stale)).toEqual([]);
  // The others count battles and towers, or have begun before.
  const short = [5, 6, 7, 15, 16, 18, 20, 26, 28].filter((pass) =>
    visitors.every(({ passes }) => (passes.get(pass) ?? 0) < 1),
  );
  expect(short).toEqual([]);
  const [longest] = rules.book.table('mydb_qimiaoquanshu_tbl').slice(-1);
  expect(Math.max(...visitors.map(({ rounds }) => rounds))).toBeGreaterThanOrEqual(longest['圈数|d']);
});
