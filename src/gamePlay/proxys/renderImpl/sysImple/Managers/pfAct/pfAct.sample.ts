import type { Row } from '#sample';
import { postOf, sample, weekOf } from '#sample';
import { ClubAsk } from './ClubAsk';

/** Kinds of the host's tasks. */
const Task = { SHARE: 0, COUNTED: 1 } as const;
/** When tasks begin anew. */
const Reset = { DAY: 1, WEEK: 2, MONTH: 3 } as const;
const Club = { DONE: 0, MISSING: 1, NOT_DONE: 2, GOT: 3, SHARED: 4 } as const;
const Perk = { DONE: 0, MISSING: 2, GOT: 3, FULL: 4, TOO_FEW: 5, LIMIT: 7 } as const;
const Cycle = { DONE: 0, GOT: 1, NOT_REACHED: 2 } as const;
const INVITATIONS = 2;
/** Goals of the window for invitations stand above this. */
const GOALS = 100;
/** Goals for the invitations of a day. */
const TODAY = 101;
const MOST_A_DAY = 5;
/** Fen in a yuan. */
const YUAN = 100;
/** Days of a cycle. */
const CYCLE = 7;
const NEW_SERVER = 2;

/** What publishing channels and their hosts reward. */
export default sample((player) => {
  /** The one that is counted: when it ends, the next has begun already. */
  let day = player.today;
  let dayshare = false;
  /** The period in which each task was claimed. */
  const tasks = new Map<number, number>();
  /** What the host's game club has counted today, by its kinds of data. */
  const club = new Map<number, number>();
  const perks = new Map<number, number>();
  let invitedToday = 0;
  let invited = 0;
  let paidToday = 0;
  let paidNew = 0;
  let paidCycle = 0;
  let rebates = 0n;
  let cycle = 0;
  const tiers = new Set<number>();

  const periodOf = (reset: number): number => {
    if (reset === Reset.DAY) return day;
    if (reset === Reset.WEEK) return weekOf(day);
    return reset === Reset.MONTH ? Math.floor(day / 30) : 0;
  };
  const isClaimed = (id: number, reset: number) => tasks.get(id) === periodOf(reset);

  const tellClub = () => {
    const rows = player.table('mydb_youxiquan_tbl').filter((row) => isClaimed(row['序号|d'], row['重置类型|d']));
    player.send('2.203', { dayshare, taskids: rows.map((row) => row['序号|d']) });
  };
  const tellPerks = () =>
    player.send('28.96', {
      daytimes: invitedToday,
      alltimes: invited,
      log: [...perks].map(([key, get]) => ({ key, get })),
    });
  const tellPaid = () => {
    player.send('2.158', { rmb: paidToday });
    player.send('2.157', { rebate_got: Number(rebates), totalrmb: paidNew });
    player.send('28.102', {
      curround: 1 + (cycle % 2),
      roundstarttime: player.beginOf(cycle * CYCLE),
      currechargermb: paidCycle,
      gotindexs: [...tiers],
    });
  };

  /** Undefined for those of which only the client knows. */
  const isDone = (row: Row<'mydb_youxiquan_tbl'>): boolean | undefined => {
    if (row['任务类型|d'] === Task.SHARE) return dayshare;
    return row['任务类型|d'] === Task.COUNTED ? (club.get(row['apitype|d']) ?? 0) >= row['任务条件|d'] : undefined;
  };
  const take = (row: Row<'mydb_youxiquan_tbl'>): string => {
    tasks.set(row['序号|d'], periodOf(row['重置类型|d']));
    return row['任务奖励|s'];
  };
  const claimTask = (taskid: number): number => {
    const row = player.row('mydb_youxiquan_tbl', taskid);
    if (!row) return Club.MISSING;
    if (isClaimed(taskid, row['重置类型|d'])) return Club.GOT;
    if (isDone(row) === false) return Club.NOT_DONE;
    player.send('28.43', { infos: player.gain(take(row)) });
    return Club.DONE;
  };

  /** A perk, or a goal for invitations: its key, its reward, how often it can be had and whether it is reached. */
  const perkOf = (type: number, order: number) => {
    if (type > GOALS) {
      const goal = player.row('mydb_yaoqingyouli_tbl', order);
      if (goal?.['类型|d'] !== type - GOALS) return undefined;
      const count = type === TODAY ? invitedToday : invited;
      return { key: 1000 * type + order, items: goal['奖励内容|s'], most: 1, isReached: count >= goal['邀请次数|d'] };
    }
    const row = player.rowWith('mydb_wechat_tbl', { '功能|d': type, '类型|d': order });
    if (!row) return undefined;
    const isInvitation = type === INVITATIONS;
    const most = isInvitation ? 1 : Math.max(1, row['累计邀请次数|d']);
    const isReached = !isInvitation || invited >= row['累计邀请次数|d'];
    return { key: row['序号|d'], items: row['对应奖励|s'], most, isReached };
  };

  const claimPerk = (type: number, order: number): number => {
    const perk = perkOf(type, order);
    if (!perk) return Perk.MISSING;
    const had = perks.get(perk.key) ?? 0;
    if (had >= perk.most) return Perk.GOT;
    if (!perk.isReached) return Perk.TOO_FEW;
    perks.set(perk.key, had + 1);
    player.send('28.43', { infos: player.gain(perk.items) });
    return Perk.DONE;
  };

  /** Of the day's invitations: reached, and not claimed. */
  const dueGoals = (): string[] =>
    player.table('mydb_yaoqingyouli_tbl').flatMap((row) => {
      const goal = perkOf(TODAY, row['序号|d']);
      return goal?.isReached && !perks.has(goal.key) ? [goal.items] : [];
    });

  /** What was paid for and not claimed comes by mail when its time is over. */
  const mailRest = (title: string, due: readonly { readonly '对应奖励|s': string }[]): void => {
    const items = due.map((tier) => tier['对应奖励|s']).join('|');
    if (items) postOf(player).send(player, { title, text: '充值达成而没有领取的奖励，随信送到。', items });
  };

  const takeRebates = () => {
    const due = player
      .table('mydb_pellumarxinquleichong_tbl')
      .filter((tier) => paidNew >= tier['充值额度|d'] && !(rebates & (1n << BigInt(tier['序号|d']))));
    for (const tier of due) rebates |= 1n << BigInt(tier['序号|d']);
    return due;
  };

  const dueTiers = () =>
    player
      .table('mydb_zhizunhaoli_tbl')
      .filter((tier) => tier['轮数|d'] === 1 + (cycle % 2) && paidCycle >= tier['充值额度|d'])
      .filter((tier) => !tiers.has(tier['序号|d']));

  const claimTier = (id: number): number => {
    const tier = player.row('mydb_zhizunhaoli_tbl', id);
    if (!tier || tier['轮数|d'] !== 1 + (cycle % 2) || paidCycle < tier['充值额度|d']) return Cycle.NOT_REACHED;
    if (tiers.has(id)) return Cycle.GOT;
    tiers.add(id);
    player.send('28.43', { infos: player.gain(tier['对应奖励|s']) });
    return Cycle.DONE;
  };

  /** A new cycle counts anew. */
  const turn = () => {
    const now = Math.floor(player.today / CYCLE);
    if (now === cycle) return;
    mailRest('至尊好礼', dueTiers());
    cycle = now;
    paidCycle = 0;
    tiers.clear();
  };

  const company = player.table('mydb_yaoqingshuxing_tbl');
  return {
    adds: () => ({ attrs: company.findLast((row) => row['人数|d'] <= invited)?.['属性|s'] }),
    login: () => {
      turn();
      tellClub();
      tellPerks();
      tellPaid();
    },
    // All of it is counted by the day, also for tasks of a week.
    dayEnds: () => {
      const due = player
        .table('mydb_youxiquan_tbl')
        .filter((row) => isDone(row) && !isClaimed(row['序号|d'], row['重置类型|d']));
      postOf(player).gatherUnclaimed(player, '游戏圈', due.map(take).join('|'));
      postOf(player).gatherUnclaimed(player, '今日邀友', dueGoals().join('|'));
    },
    newDay: () => {
      day = player.today;
      dayshare = false;
      club.clear();
      invitedToday = paidToday = 0;
      for (const key of perks.keys()) if (Math.floor(key / 1000) === TODAY) perks.delete(key);
      if (player.serverDay > NEW_SERVER) mailRest('首日返利', takeRebates());
      turn();
      tellClub();
      tellPerks();
      tellPaid();
    },
    // The operators' service has opened what the host's game club told.
    did: (what, count) => {
      if (what.startsWith('gameClub')) club.set(Number(what.slice('gameClub'.length)), count);
    },
    paid: (id) => {
      const yuan = (player.row('mydb_recharge_tbl', id)?.['需要金额|d'] ?? 0) / YUAN;
      paidToday += yuan;
      paidCycle += yuan;
      if (player.serverDay <= NEW_SERVER) paidNew += yuan;
      tellPaid();
    },
    '2.204': ({ operate, taskid }) => {
      let ret: number = operate === ClubAsk.CLAIM ? claimTask(taskid) : Club.MISSING;
      if (operate === ClubAsk.SHARED) {
        ret = dayshare ? Club.SHARED : Club.DONE;
        dayshare = true;
      }
      tellClub();
      player.send('2.204', { operate, taskid, ret });
    },
    '28.95': ({ addtimes, order, type }) => {
      let errcode: number = Perk.DONE;
      if (!addtimes) errcode = claimPerk(type, order);
      else if (invitedToday >= MOST_A_DAY) errcode = Perk.LIMIT;
      else {
        invitedToday++;
        invited++;
        player.allStrengthChanged();
      }
      tellPerks();
      player.send('28.95', { type, order, addtimes, errcode });
    },
    // All that is due of the rebate for new servers.
    '2.156': () => {
      const due = player.serverDay > NEW_SERVER ? [] : takeRebates();
      if (!due.length) return;
      player.send('28.43', { infos: player.gain(due.map((tier) => tier['对应奖励|s']).join('|')) });
      tellPaid();
    },
    '28.103': ({ getindex }) => {
      const errcode = claimTier(getindex);
      tellPaid();
      player.send('28.103', { getindex, errcode });
    },
  };
});
