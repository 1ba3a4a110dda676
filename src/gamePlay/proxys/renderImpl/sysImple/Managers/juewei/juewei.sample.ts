/*
 * Answers the client's rank messages for a sample player, with the state kept in the variables of
 * one closure. A task is claimed by 9.44; 28.231 goes through operate, whose code 0 leads to a
 * fresh state by tell and any other code to an error result.
 */
import type { Answers } from '#sample';
import { sample } from '#sample';
import { Ask } from './jueweiRules';

const Result = { TASKS: 1, TOP: 2, CLAIMED_TODAY: 3, CLAIMED: 4, TOO_LOW: 5 } as const;
/** Passes whose score is the rank. */
const PASSES = ['pass29', 'pass30', 'pass31'];
/** Role levels for each rank that somebody has who begins higher. */
const PACE = 12;
const MOST = 12;

/** Ranks are reached by tasks, strengthen all heroes, and pay once and each day. */
export default sample((player): Answers => {
  // Rows are found by their place, so the table has to run from rank 0 upwards without gaps.
  const ranks = player.table('mydb_juewei_tbl');
  const tasksOf = (level: number): number[] =>
    (ranks[level]?.['爵位升级任务|s'] ?? '').split('|').filter(Boolean).map(Number);
  const all = ranks.flatMap((_, level) => tasksOf(level));
  const claimed = new Set<number>();
  const rewarded = new Set<number>();
  let level = 0;
  let isPaidToday = false;

  const tell = (): void => player.send('28.230', { level, daygot: isPaidToday, gots: [...rewarded] });
  const tellTasks = (what?: string): void => {
    const infos = all.flatMap((nIndex) => {
      const type = player.row('mydb_chengjiu_tbl', nIndex)!['目标类型|s'];
      // With a type only its tasks are told, without one all of them.
      if (what && what !== type) return [];
      return { nIndex, nVal: player.done(type), nLog: Number(claimed.has(nIndex)) };
    });
    if (infos.length) player.send('9.45', { infos });
  };
  const rise = (to: number): void => {
    // Passes are given the difference, so level may change only afterwards: from 3 to 5 each gets
    // 2.
    for (const pass of PASSES) player.did(pass, to - level);
    level = to;
    player.allStrengthChanged();
  };

  const operate = (type: number, of: number): number => {
    if (type === Ask.RISE) {
      if (!ranks[level + 1]) return Result.TOP;
      // For a rank without tasks this holds at once.
      if (!tasksOf(level + 1).every((task) => claimed.has(task))) return Result.TASKS;
      rise(level + 1);
    } else if (type === Ask.DAILY) {
      if (isPaidToday) return Result.CLAIMED_TODAY;
      isPaidToday = true;
      player.award(ranks[level]['爵位每日奖励|s']);
    } else if (type === Ask.REWARD) {
      if (!ranks[of] || of > level) return Result.TOO_LOW;
      if (rewarded.has(of)) return Result.CLAIMED;
      rewarded.add(of);
      player.award(ranks[of]['爵位升级奖励|s']);
    }
    return 0;
  };

  return {
    begin: (role) => {
      // Role level 40 gives rank 3, as 40 / 12 is rounded down; 200 would give 16 and is held at
      // 12.
      const to = Math.min(MOST, Math.floor(role / PACE));
      for (let rank = 0; rank <= to; rank++) {
        // Gifts and tasks up to the first rank count as taken, so none of them wait at the start.
        rewarded.add(rank);
        for (const task of tasksOf(rank)) claimed.add(task);
      }
      if (to) rise(to);
    },
    login: () => {
      tellTasks();
      tell();
    },
    newDay: () => {
      isPaidToday = false;
      tell();
    },
    did: tellTasks,
    rises: tellTasks,
    adds: () => ({ attrs: ranks[level]['爵位属性|s'] }),
    '9.44': ({ nIndex }) => {
      const task = all.includes(nIndex) && player.row('mydb_chengjiu_tbl', nIndex);
      // A task that is unknown, claimed or unfinished gets no answer at all.
      if (!task || claimed.has(nIndex) || player.done(task['目标类型|s']) < task['完成次数|d']) return;
      claimed.add(nIndex);
      player.award(task['奖励|s']);
      tellTasks(task['目标类型|s']);
    },
    '28.231': ({ level: of, type }) => {
      const code = operate(type, of);
      if (code) player.result('28.231', code);
      else tell();
    },
  };
});
