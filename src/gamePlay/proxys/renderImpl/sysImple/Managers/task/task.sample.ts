import type { Row } from '#sample';
import { Chore, dailyTaskOf, isUnlocked, postOf, sample } from '#sample';

type Task = Row<'mydb_meirimubiao_tbl'>;

/** A day or a week of tasks, or what is to be done on a day while streaming. */
interface Track {
  readonly rows: readonly Task[];
  readonly chests: readonly Row<'mydb_meirijiangli_tbl'>[];
  readonly counts: Map<string, number>;
  readonly claimed: Set<number>;
  points: number;
  opened: number;
}
const WEEKLY_BITS = 4;
/** The function that opens the panel. */
const TASKS = 22;
/** The setting that says how many rewards advertisements double a day. */
const DOUBLES = 544; // 每日课业看广告双倍领取的次数

/** Counts what players do for their daily and weekly tasks and achievements, and pays for each once. */
export default sample((player) => {
  const tracks = [0, 1, 2].map(
    (type): Track => ({
      rows: player.table('mydb_meirimubiao_tbl').filter((row) => row['任务类型|d'] === type),
      chests: player.table('mydb_meirijiangli_tbl').filter((row) => row['任务类型|d'] === type),
      counts: new Map(),
      claimed: new Set(),
      points: 0,
      opened: 0,
    }),
  );
  const [, , live] = tracks;
  let isLive = false;
  const goals = player.table('mydb_chengjiu_tbl').filter((row) => row['任务类型|d'] === 1);
  const done = new Set<number>();
  /** Daily tasks whose reward was doubled today. */
  const doubled = new Set<number>();

  const tell = (): void => {
    const infos = tracks.map(({ claimed, counts, opened, points }, tasktype) => ({
      tasktype,
      point: points,
      prize: opened,
      log: [...claimed],
      gglog: tasktype ? [] : [...doubled],
      infos: [...counts].map(([actname, nVal]) => ({ actname, nVal })),
    }));
    player.send('9.12', { ggtimeused: doubled.size, infos });
  };
  const tellGoals = (rows = goals): void => {
    const infos = rows.map((row) => ({
      nIndex: row['索引|d'],
      nVal: player.done(row['目标类型|s']),
      nLog: Number(done.has(row['索引|d'])),
    }));
    if (infos.length) player.send('9.45', { infos });
  };
  const follow = (what: string): void => tellGoals(goals.filter((row) => row['目标类型|s'] === what));
  const clear = (track: Track): void => {
    track.counts.clear();
    track.claimed.clear();
    Object.assign(track, { points: 0, opened: 0 });
  };

  /** What a finished task gives, once. */
  const claim = (track: Track, row: Task): string => {
    const index = row['Index|d'];
    if (track.claimed.has(index) || (track.counts.get(row['目标类型|s']) ?? 0) < row['完成次数|d']) return '';
    track.claimed.add(index);
    track.points += row['活跃度|d'];
    return row['奖励|s'];
  };
  const countTask = (row: Task): void => {
    player.did('dailyTask');
    player.did(dailyTaskOf(row['目标类型|s']));
  };
  /** What the chests give that the points of a track have reached, once. */
  const openChests = (tasktype: number): string => {
    const track = tracks[tasktype];
    const bitOf = (i: number): number => 1 << (i + tasktype * WEEKLY_BITS);
    const open = track.chests.flatMap((row, i) =>
      track.points >= row['活跃值|d'] && !(track.opened & bitOf(i)) ? [{ row, bit: bitOf(i) }] : [],
    );
    for (const { bit } of open) track.opened |= bit;
    // All that a day of tasks gives.
    if (open.length && !tasktype && track.chests.every((_, i) => track.opened & bitOf(i))) player.did('dailyTasksDone');
    return open.map(({ row }) => row['奖励道具|s']).join('|');
  };

  /** All that is finished and not claimed, with the chests that its points open. */
  const claimAll = (tasktype: number): string => {
    const track = tracks[tasktype];
    const rewards = track.rows.flatMap((row) => {
      const reward = claim(track, row);
      if (reward && !tasktype) countTask(row);
      return reward ? [reward] : [];
    });
    return [...rewards, openChests(tasktype)].filter(Boolean).join('|');
  };

  return {
    opensWith: TASKS,
    login: () => {
      isLive = false;
      tell();
      tellGoals();
    },
    dayEnds: (isNewWeek) => {
      if (!isUnlocked(player, TASKS)) return;
      const post = postOf(player);
      post.gatherUnclaimed(player, '每日课业', claimAll(0));
      if (isNewWeek) post.gatherUnclaimed(player, '每周课业', claimAll(1));
      post.gatherUnclaimed(player, '直播有礼', claimAll(2));
    },
    newDay: (isNewWeek) => {
      clear(tracks[0]);
      clear(live);
      doubled.clear();
      if (isNewWeek) clear(tracks[1]);
      tell();
    },
    did: (what, count) => {
      for (const track of tracks)
        if (track !== live || isLive) track.counts.set(what, (track.counts.get(what) ?? 0) + count);
      // The campaign ends one day, the tower goes on.
      if (what === 'towerFight') player.did('stageFight', count);
      if (tracks.some(({ rows }) => rows.some((row) => row['目标类型|s'] === what))) tell();
      follow(what);
    },
    rises: follow,
    assists: (chore, all) => {
      if (chore !== Chore.TASKS) return undefined;
      const [today] = tracks;
      const rewards: string[] = [];
      for (const row of today.rows) {
        const reward = claim(today, row);
        if (!reward) continue;
        rewards.push(reward);
        countTask(row);
      }
      if (all) rewards.push(openChests(0));
      tell();
      return rewards.filter(Boolean).join('|') || undefined;
    },
    '2.126': () => {
      isLive = !isLive;
      if (isLive) player.did('live');
    },
    '9.11': ({ theindex, useggtime }) => {
      const track = tracks.find(({ rows }) => rows.some((row) => row['Index|d'] === theindex));
      const row = track?.rows.find((each) => each['Index|d'] === theindex);
      if (!track || !row) return;
      if (useggtime) {
        const isLeft = doubled.size < player.setting(DOUBLES) && !doubled.has(theindex);
        if (track !== tracks[0] || !track.claimed.has(theindex) || !isLeft) return;
        doubled.add(theindex);
        player.award(row['奖励|s']);
        tell();
        return;
      }
      const rewards = claim(track, row);
      if (!rewards) return;
      player.award(rewards);
      tell();
      if (track === tracks[0]) countTask(row);
    },
    '9.13': ({ tasktype }) => {
      if (!tracks[tasktype]) return;
      const rewards = openChests(tasktype);
      if (rewards) player.award(rewards);
      tell();
    },
    '9.44': ({ nIndex }) => {
      const row = goals.find((each) => each['索引|d'] === nIndex);
      if (!row || done.has(nIndex) || player.done(row['目标类型|s']) < row['完成次数|d']) return;
      done.add(nIndex);
      player.award(row['奖励|s']);
      tellGoals([row]);
    },
  };
});
