import type { Chance } from '#sample';
import { asList, chancesIn, event, Lottery, LotteryTasks, postOf, sample, Winners } from '#sample';
import { RingKind } from './RingKind';
import { StarOperation } from './StarOperation';

const { FIX_POOL, ONE, QUERY, TASK, TEN, WEEK_CARD } = StarOperation;
const TYPE = 46;
const DRAWS = 104;
const TASKS = 105;
const NIGHTS = 107;
const ITEM = 67004001; // 观星用的道具
const FREE = 67004002; // 观星每日免费次数
const CARD = 67004003; // 点亮七夜星灯的充值编号
const CYCLE = 67004004; // 观星这么多次，内圈必有一颗
const PASS = 28;
const Ret = {
  CLOSED: 1,
  HAD: 2,
  NO_TASK: 3,
  TOO_EARLY: 4,
  FIXED: 5,
  NO_POOL: 6,
  SHORT: 7,
  NO_CARD: 8,
  UNMET: 9,
  FULL: 10,
} as const;

/** The nights of the stars. What they hold follows from the level that a player had on the first look. */
export default sample((player) => {
  let pool = 0;
  let hasCard = false;
  /** Nights whose gift was taken, as bits. */
  let taken = 0;
  const ringOf = (ring: number): Chance[] => {
    const rows = player.table('mydb_zhanxingchoujiang_tbl');
    const row = rows.find((each) => each['类型|d'] === ring && pool <= each['等级限制|d']);
    return chancesIn(row?.['占星奖励|s'] ?? '');
  };
  const chances = () => [...ringOf(RingKind.INNER), ...ringOf(RingKind.OUTER)];
  const lottery = new Lottery(player, {
    item: player.setting(ITEM),
    free: player.setting(FREE),
    chances,
    sure: () => ({ after: player.setting(CYCLE), prizes: ringOf(RingKind.INNER) }),
  });
  const winners = new Winners(player, 'stars', chances);
  const nights = player.table('mydb_zhanxingzhouka_tbl');
  const stars = event(player, TYPE, DRAWS, {
    waits: () => lottery.hasFree,
    invites: () => lottery.hasItems,
    over: () => {
      pool = 0;
      lottery.over();
      winners.over();
    },
  });
  const isDue = (night: number): boolean => hasCard && night <= lamps.day && !((taken >>> (night - 1)) & 1);
  const lamps = event(player, TYPE, NIGHTS, {
    waits: () => nights.some((row) => isDue(row['天数|d'])),
    over: () => {
      // They were paid for.
      const items = nights.flatMap((row) => (isDue(row['天数|d']) ? row['奖励|s'] : [])).join('|');
      const text = '星灯已经收起，你还没领的几夜，随信送到。';
      if (items) postOf(player).send(player, { title: '七夜星灯', text, items });
      hasCard = false;
      taken = 0;
    },
  });
  const notes = event(player, TYPE, TASKS, { waits: () => tasks.waits, over: () => tasks.over() });
  const tasks = new LotteryTasks(
    player,
    notes,
    player.table('mydb_zhanxingrenwu_tbl').map((row) => ({
      id: row['序号|d'],
      kind: row['任务类型|d'],
      need: row['任务条件|d'],
      reward: row['奖励|s'],
    })),
  );
  function claimNight(night: number): string {
    const reward = nights.find((row) => row['天数|d'] === night)!['奖励|s'];
    taken |= 1 << (night - 1);
    player.gain(reward);
    return reward;
  }

  const tell = (): void =>
    player.send('28.140', {
      freetimes: lottery.free,
      cheattimes: lottery.since,
      poollevel: pool,
      weekcard: hasCard,
      weeklog: taken,
      day: lamps.day,
      task: tasks.state,
      tasknum: tasks.state.filter(({ val2 }) => val2).length,
      selflogs: winners.own,
      svrlogs: winners.all,
    });
  const answer = (optype: number, errcode: number, items = '', index = 0): void => {
    // First how things stand now, then what came of it.
    if (!errcode) tell();
    player.send('28.139', { optype, errcode, index, prize: asList(items) });
  };
  const fix = (): number => {
    if (pool) return Ret.FIXED;
    pool = player.level;
    return 0;
  };
  const draw = (optype: number): void => {
    const draws = optype === TEN ? 10 : 1;
    if (!pool) pool = player.level;
    const { prizes, refused } = lottery.draw(draws);
    if (refused) {
      answer(optype, refused === 'full' ? Ret.FULL : Ret.SHORT);
      return;
    }
    winners.add(prizes);
    tasks.drew(draws);
    player.did(`pass${PASS}`, draws);
    answer(optype, 0, prizes.map(({ count, item }) => `${item}_${count}`).join('|'));
  };
  const light = (night: number): void => {
    if (!nights.some((row) => row['天数|d'] === night)) answer(WEEK_CARD, Ret.UNMET, '', night);
    else if (!hasCard) answer(WEEK_CARD, Ret.NO_CARD, '', night);
    else if ((taken >>> (night - 1)) & 1) answer(WEEK_CARD, Ret.HAD, '', night);
    else if (night > lamps.day) answer(WEEK_CARD, Ret.UNMET, '', night);
    else answer(WEEK_CARD, 0, claimNight(night), night);
  };
  const isCard = (recharge: number): boolean => recharge === player.setting(CARD);

  return {
    opensWith: stars,
    login: tell,
    newDay: () => {
      lottery.newDay();
      tell();
    },
    did: (what, count) => {
      if (tasks.did(what, count)) tell();
    },
    sells: (recharge) => !isCard(recharge) || (lamps.id > 0 && !hasCard),
    paid: (recharge) => {
      if (isCard(recharge)) hasCard = true;
      if (tasks.paid(recharge) || isCard(recharge)) tell();
    },
    '28.139': ({ index, optype }) => {
      if (!stars.id) answer(optype, Ret.CLOSED);
      else if (optype === FIX_POOL) answer(optype, fix());
      else if (optype === ONE || optype === TEN) draw(optype);
      else if (optype === TASK) {
        const code = tasks.claim(index);
        answer(optype, code, code ? '' : tasks.rewardOf(index), index);
      } else if (optype === WEEK_CARD) light(index);
      else if (optype === QUERY) tell();
    },
  };
});
