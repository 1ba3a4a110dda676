/*
 * Plays the server for both events. Each player has a couplet, a count of those solved and the
 * time of the next free answer, and `tell` sends these after each request, at login, on a new day
 * and when an answer becomes free. Wishes live in one list that players share, and a new one goes
 * to all who are online.
 */
import type { stNewYearBarrageSingle } from '#netData';
import { event, fromBytes, placeOf, rankBy, sample, sendPrize, toBytes } from '#sample';

const COUPLETS = 47;
const TAB = 111;
const RANKING = 35;
const WISHES = 48;
const WISHES_TAB = 112;
/** What "28.152" asks for. */
const Operation = { OP_DUILIAN: 0, OP_REFRESH: 1 } as const;
const Ret = {
  ER_SUCC: 0,
  ER_ITEM: 1,
  ER_FINISH: 2,
  ER_OPEN: 3,
  ER_EXIST: 4,
  ER_UNDONE: 5,
  ER_TYPE: 6,
  ER_FALSE: 7,
} as const;
const INK = 731; // 新岁对联答题用的道具
/** Seconds until an answer is free again. */
const REST = 2 * 3600;
const PRIZE = '400001_20|207007_1';
/** Letters of a wish. */
const LONGEST = 20;
const REFUSALS = { empty: 1, long: 2, banned: 3 } as const;
/** Seconds between two wishes of a player: fewer than the panel waits, as the line is not always as fast. */
const PAUSE = 8;
/** Wishes that are kept. */
const KEPT = 60;
/** Which wishes "28.154" brings: those that hang there, or a new one. */
const WishNews = { KNOWN: 0, FRESH: 1 } as const;
const SEEDS = [
  '愿雾散得早一点',
  '新的一年，伞都别丢',
  '愿钟声听得见回声',
  '生意兴隆，概不赊账',
  '灯常亮，酒常温',
  '愿走远的人都回来',
  '今年少淋几场雨',
  '愿隔壁的猫也吃饱',
];

/** Couplets at New Year's doors, and wishes that all can read. */
export default sample((player) => {
  const rows = player.table('mydb_duiwangzhiwang_tbl');
  // Each type once, in the order of the table, which is also the order in which couplets follow
  // each other.
  const types = [...new Set(rows.map((row) => row['类型|d']))];
  const wishes = player.shared<stNewYearBarrageSingle[]>('wishes', () =>
    SEEDS.map((wish, i) => {
      const { id, name } = player.robots[i % player.robots.length];
      return { barrage: toBytes(wish), onlyid: id, name: toBytes(name) };
    }),
  );
  let type = types[0];
  let times = 0;
  let finish = false;
  let refreshtime = 0;
  let wished = 0;

  const run = event(player, COUPLETS, TAB, {
    rank: () => placeOf(player, RANKING),
    waits: () => false,
    invites: () => !refreshtime,
    over: () => {
      // The prize goes out before `times` falls to 0, since the ranking reads `times`.
      sendPrize(player, RANKING, run.name);
      [type, times, finish, refreshtime] = [types[0], 0, false, 0];
    },
  });
  const wishing = event(player, WISHES, WISHES_TAB);
  rankBy(player, RANKING, () => times);

  const tell = (): void => {
    if (run.id) player.send('28.153', { type, times, finish, refreshtime, freetimes: Number(!refreshtime), ver: 1 });
  };
  const answer = (index: number): number => {
    const option = rows.find((row) => row['序号|d'] === index);
    if (!option) return Ret.ER_EXIST;
    if (option['类型|d'] !== type) return Ret.ER_TYPE;
    if (finish) return Ret.ER_FINISH;
    // The free answer is used up, or the ink paid, before the option is judged, so a wrong one
    // costs as much as a right one. A free answer at second 1000 makes the next one free at 8200.
    // The checks above cost nothing.
    if (!refreshtime) refreshtime = player.now + REST;
    else if (!player.pay(`${player.setting(INK)}_1`)) return Ret.ER_ITEM;
    if (!option['是否正确|d']) return Ret.ER_FALSE;
    finish = true;
    times++;
    player.award(PRIZE);
    return Ret.ER_SUCC;
  };
  const next = (): number => {
    if (!finish) return Ret.ER_UNDONE;
    finish = false;
    // After the last type comes the first again: with three types, (2 + 1) % 3 is 0.
    type = types[(types.indexOf(type) + 1) % types.length];
    return Ret.ER_SUCC;
  };
  return {
    opensWith: { '28.152': run, '28.154': wishing },
    login: tell,
    newDay: tell,
    passes: () => {
      if (!refreshtime || player.now < refreshtime) return;
      refreshtime = 0;
      tell();
    },
    '28.152': ({ index, optype }) => {
      // This code stands if the event is closed or `optype` is neither of the two.
      let errcode: number = run.id ? Ret.ER_EXIST : Ret.ER_OPEN;
      if (run.id && optype === Operation.OP_DUILIAN) errcode = answer(index);
      if (run.id && optype === Operation.OP_REFRESH) errcode = next();
      player.send('28.152', { index, optype, errcode });
      tell();
    },
    '28.154': ({ barrage: [own] }) => {
      if (!wishing.id) return;
      // A request without a wish is answered with the whole list, to this player alone.
      if (!own) return player.send('28.154', { barrage: wishes, errcode: WishNews.KNOWN });
      const { flaw, text } = player.written(fromBytes(own.barrage), LONGEST);
      if (flaw) return player.result('28.154', REFUSALS[flaw]);
      // Dropped without an answer: after a wish at second 100, one at 107 is lost and one at 108
      // is taken.
      if (player.now < wished + PAUSE) return;
      wished = player.now;
      const entry = { barrage: toBytes(text), onlyid: player.id, name: toBytes(player.name) };
      wishes.unshift(entry);
      // The newest stands first, so the cut takes the oldest. The list is changed in place because
      // it is shared.
      wishes.splice(KEPT);
      for (const each of player.players)
        if (each.isOnline) each.send('28.154', { barrage: [entry], errcode: WishNews.FRESH });
    },
  };
});
