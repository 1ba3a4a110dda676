import type { Counted, Deed, Row } from '#sample';
import { event, fenOf, postOf, sample } from '#sample';

type Task = Row<'mydb_xunxianzhilu_tbl'>;

const PATH = 24;
const SCORE = 52;
const CHARGE = 53;
const TASKS = 54;
const Result = { ER_SUCC: 1, ER_VAL: 2, ER_DONE: 3, ER_OPEN: 4 } as const;
/** What tasks count on their day, by the names of their table. */
const deeds: Readonly<Record<string, Deed | Counted>> = {
  order: 'order',
  summon: 'summonTimes',
  quickHunt: 'quickHunt',
  dailyTask: 'dailyTask',
  arena: 'arenaFight',
  trial: 'dailyTrial',
  friendGift: 'friendGift',
  towerFight: 'towerFight',
  shop: 'randShopBuy',
  equip: 'craft',
  guild: 'guildDonate',
  spend: 'costYb',
};
/** Money is counted in hundredths, the path counts tenths. */
const TENTHS = 10;

/** The path: each task leaves a footprint. */
export default sample((player) => {
  const rows = player.table('mydb_xunxianzhilu_tbl');
  const claimed = new Set<number>();
  /** What had been done when the day began. */
  let before = new Map<string, number>();
  /** The player was here today: nobody gets further on the path while away. */
  let hasCome = false;
  let shown: readonly Task[] = [];
  let score = 0;
  let paid = 0;

  const countOf = (row: Task): number => {
    const kind = row['任务枚举|s'];
    const deed = deeds[kind];
    if (!deed) return Number(hasCome);
    return player.done(deed) - (before.get(kind) ?? 0);
  };
  const isDone = (row: Task): boolean => countOf(row) >= row['关键值|d'];
  const isDue = (row: Task): boolean => hasCome && isDone(row) && !claimed.has(row['序号|d']);
  const path = event(player, PATH, TASKS, {
    // The list of events asks before the first tasks are told.
    waits: () => {
      if (!before.size) begin();
      return ofToday().some(isDue);
    },
    over: () => {
      close();
      claimed.clear();
    },
  });

  // They end after the tasks, whose last footprints count.
  event(player, PATH, SCORE, {
    count: () => score,
    over: () => {
      score = 0;
    },
  });
  const charge = event(player, PATH, CHARGE, {
    count: () => paid,
    over: () => {
      paid = 0;
    },
  });

  const ofToday = (): readonly Task[] => rows.filter((row) => row['天数|d'] === path.day);
  const tell = (): void => {
    player.send('28.75', {
      resVal: score,
      dayVal: Math.max(0, path.day - 1),
      rmbVal: paid,
      tasks: shown.map((row) => ({
        val1: row['序号|d'],
        val2: countOf(row),
        val3: Number(claimed.has(row['序号|d'])),
      })),
    });
  };
  const take = (row: Task): void => {
    claimed.add(row['序号|d']);
    score++;
  };
  /** What was done and not claimed comes by mail; its footprints count. */
  const close = (): void => {
    const due = shown.filter(isDue);
    for (const row of due) take(row);
    postOf(player).gatherUnclaimed(player, '寻神之路', due.map((row) => row['奖励|s']).join('|'));
    shown = [];
  };
  const begin = (): void => {
    before = new Map(Object.entries(deeds).map(([kind, deed]) => [kind, player.done(deed)]));
    // Not whenever something is done: that may still belong to the day before.
    shown = ofToday();
  };

  return {
    opensWith: path,
    login: () => {
      if (!before.size) begin();
      tell();
    },
    newDay: () => {
      close();
      hasCome = false;
      begin();
      tell();
    },
    did: (what) => {
      if (what === 'login') hasCome = true;
      if (what === 'login' || shown.some((row) => deeds[row['任务枚举|s']] === what)) tell();
    },
    lacks: () => charge.lacks().map(({ count, items }) => ({ fen: count * TENTHS, items })),
    paid: (recharge, _, ordered) => {
      if (!path.id || ordered < path.begintime) return;
      paid += fenOf(player, recharge) / TENTHS;
      tell();
    },
    '28.76': ({ nIndex }) => {
      const row = shown.find((each) => each['序号|d'] === nIndex);
      let nRet: number = Result.ER_SUCC;
      if (!row) nRet = Result.ER_OPEN;
      else if (claimed.has(nIndex)) nRet = Result.ER_DONE;
      else if (!isDone(row)) nRet = Result.ER_VAL;
      player.send('28.76', { nIndex, nRet });
      if (!row || nRet !== Result.ER_SUCC) return;
      take(row);
      player.award(row['奖励|s']);
      tell();
    },
  };
});
