/*
 * Leads a player along a linked table of tasks with one current `task` as the only position.
 * Progress is read afresh on each check, sent whole as 9.1 at login and as 9.2 after deeds when it
 * has changed. A 9.3 claim pays the current task and the finished ones right behind it.
 */
import type { Counted, Deed, Player, Row } from '#sample';
import { guildsOf, sample, summed } from '#sample';
import { DONE } from './mainTaskState';

type Task = Row<'mydb_zhuxianrenwu_tbl'>;

/** What each kind of goal counts, from 1 on. */
const COUNTED: readonly (Deed | Counted)[] = [
  'stagePass',
  'roleLevel',
  'summonTimes',
  'heroCount',
  'heroLevel',
  'heroStar',
  'arenaFight',
  'towerFloor',
  'dailyTrial',
  'dailyTask',
  'quickHunt',
  'friendCount',
];
const IN_GUILD = 13;

function reached(player: Player, task: Task): number {
  // Kinds start at 1 and the list at 0: kind 10 reads `COUNTED[9]`, 'dailyTask'. Kind 13 lies
  // outside the list and gives 1 or 0 for having a guild.
  const kind = task['目标类型|d'];
  return kind === IN_GUILD ? Number(!!guildsOf(player).of(player)) : player.done(COUNTED[kind - 1]);
}

/** Gives one main task after the other, and pays for each once. Those that are done already are paid together. */
export default sample((player) => {
  const first = player.table('mydb_zhuxianrenwu_tbl').find((row) => row['前置任务|d'] === 0);
  let task = first;
  let isOld = false;
  let told = '';

  const state = () => {
    const val = task ? reached(player, task) : 0;
    return { taskid: task?.['任务id|d'] ?? 0, val, state: task && val >= task['任务完成条件|d'] ? DONE : 0 };
  };
  const goOn = (): void => {
    task = player.row('mydb_zhuxianrenwu_tbl', task!['下个任务id|d']);
  };
  const follow = (): void => {
    const now = state();
    const words = Object.values(now).join();
    if (words !== told) player.send('9.2', now);
    told = words;
  };

  return {
    begin: (level) => {
      isOld = level > 1;
    },
    login: () => {
      // Who comes with a higher level has these behind them.
      while (isOld && task && state().state === DONE) goOn();
      // Skipping belongs to the first login only; later a finished task waits for its claim.
      isOld = false;
      const now = state();
      told = Object.values(now).join();
      player.send('9.1', now);
    },
    did: follow,
    passes: follow,
    '9.3': ({ taskid }) => {
      // After payment `task` has moved on, so the same id sent again gets code 1 and no reward.
      const isDue = task?.['任务id|d'] === taskid && state().state === DONE;
      player.send('9.4', { taskid, thecode: isDue ? 0 : 1 });
      if (!isDue) return;
      const rewards: string[] = [];
      for (; task && state().state === DONE; goOn()) rewards.push(task['奖励资源|s'], task['奖励物品|s']);
      player.award(summed(rewards.join('|')));
      follow();
    },
  };
});
