/*
 * Plays the server's side of two tabs of the festival, requests and hunts. Deeds and used items
 * move tasks on, a claim is answered with a code, and a successful one brings the reward, adds to
 * what the chests count and sends the new state. Requests come from three places: tasks for using
 * items, rows of the event, and daily tasks that are also requests. All three end in the same
 * deed, so the chests needn't know the source.
 */
import type { EventItem } from '#sample';
import { asList, dailyTaskOf, event, LotteryTasks, sample, TaskClaim } from '#sample';
import { Row, USE } from './festTasks';

const FEST = 11;
const REQUESTS = 57;
const HUNT = 63;
/** What chests count. */
const Deed = { REQUEST: 'festRequest', HUNT: 'festHunt' } as const;
const CLOSED = 1;
/**
 * The two messages number the same outcomes differently: HAD is 3 for a request but 1 for a hunt.
 */
const useRet: Readonly<Record<number, number>> = {
  [TaskClaim.TOO_EARLY]: 2,
  [TaskClaim.HAD]: 3,
  [TaskClaim.DONE]: 4,
  [TaskClaim.UNKNOWN]: 5,
};
const huntRet: Readonly<Record<number, number>> = {
  [TaskClaim.UNKNOWN]: 0,
  [TaskClaim.HAD]: 1,
  [TaskClaim.TOO_EARLY]: 2,
  [TaskClaim.DONE]: 3,
};

/** Requests and hunts of the festival, and chests for so many of them. */
export default sample((player) => {
  // When the event closes, requests that are finished but unclaimed are added as deeds, so that
  // chests open for them, too. Those already claimed were counted at the time and are left out
  // here.
  const requests = event(player, FEST, REQUESTS, {
    waits: () => uses.waits,
    closes: () => {
      const isDone = (item: EventItem): boolean => requests.countOf(item) >= item['关键字1|d'];
      requests.did(Deed.REQUEST, uses.due.length + ownTasks().filter(isDone).length);
    },
    over: () => {
      uses.over();
      rows.clear();
      tell();
    },
  });
  const hunt = event(player, FEST, HUNT, {
    waits: () => hunts.waits,
    closes: () => hunt.did(Deed.HUNT, hunts.due.length),
    over: () => {
      hunts.over();
      tell();
    },
  });
  /** Tasks of the day that are requests, too, as they tell of being claimed. */
  const daily = new Set(player.table('mydb_jieqingtuofu_tbl').map((row) => dailyTaskOf(row['任务类型|s'])));
  // The kind joins the word and the item, such as "use209102". The uses handler below builds the
  // same key, so both have to change together.
  const uses = new LotteryTasks(
    player,
    requests,
    player
      .table('mydb_jieqingtuofu_tbl')
      .filter((row) => row['任务类型|s'] === USE)
      .map((row) => ({
        id: row['序号|d'],
        kind: `${USE}${row['消耗道具id|d']}`,
        need: row['任务条件|d'],
        reward: row['奖励|s'],
      })),
  );
  const hunts = new LotteryTasks(
    player,
    hunt,
    player.table('mydb_xunzetongle_tbl').map((row) => ({
      id: row['序号|d'],
      kind: row['任务类型|d'],
      need: row['任务条件|d'],
      reward: row['奖励|s'],
    })),
  );
  /** Requests among the event's own rows that are done with. */
  const rows = new Set<number>();
  // Rows of the event that count as requests and haven't been counted yet; its chests are left
  // out.
  const ownTasks = () => requests.items.filter((item) => item['类型|d'] === Row.TASK && !rows.has(item['子条目|d']));

  // The client reads how far the player is before whether it was claimed.
  const inOrder = ({ state }: LotteryTasks) => state.map(({ val1, val2, val3 }) => ({ val1, val2: val3, val3: val2 }));
  const tell = (): void => {
    player.send('28.79', { tasks: inOrder(uses) });
    player.send('28.87', { doneVal: hunts.claimed, infos: inOrder(hunts) });
  };
  // The deed is reported before the state goes out.
  const done = (tasks: LotteryTasks, id: number, what: string): void => {
    player.send('28.43', { infos: asList(tasks.rewardOf(id)) });
    player.did(what);
    tell();
  };

  return {
    login: tell,
    newDay: tell,
    uses: (item, count) => {
      if (uses.did(`${USE}${item}`, count)) tell();
    },
    did: (what, count) => {
      if (hunts.did(what, count)) tell();
      // Daily tasks count for the chests only while the requests are running.
      if (requests.id && daily.has(what)) player.did(Deed.REQUEST);
    },
    '28.21': () => {
      // The message isn't read for which row was claimed, so the rows still open are all looked
      // through. Remembering a row in the set keeps a later 28.21 from counting it twice.
      for (const item of ownTasks()) {
        if (!requests.claimed(item)) continue;
        rows.add(item['子条目|d']);
        player.did(Deed.REQUEST);
      }
    },
    '28.80': ({ nindex }) => {
      // Outside the event the code is -1, which has no entry in the table and so turns into
      // CLOSED.
      const code = requests.id ? uses.claim(nindex) : -1;
      player.send('28.80', { nindex, nRet: useRet[code] ?? CLOSED });
      if (code === TaskClaim.DONE) done(uses, nindex, Deed.REQUEST);
    },
    '28.88': ({ taskid }) => {
      const code = hunt.id ? hunts.claim(taskid) : -1;
      player.send('28.88', { taskid, errcode: huntRet[code] ?? 0 });
      if (code === TaskClaim.DONE) done(hunts, taskid, Deed.HUNT);
    },
  };
});
