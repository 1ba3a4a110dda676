/*
 * Keeps one player's progress in guild tasks. Deeds reported to `did` are matched to task rows,
 * and a reached goal gives points both to the player's level and to the guild. The level brings
 * attributes and prizes. Counts start anew each day, while level, points and claimed prizes
 * remain.
 */
import type { Deed } from '#sample';
import { guildsOf, sample } from '#sample';

/** What tasks count, by their kind. */
const deeds: Readonly<Record<number, Deed>> = {
  1: 'guildDonate',
  2: 'guildBoss',
  3: 'arenaFight',
  4: 'dailyTrial',
  5: 'dailyTask',
  6: 'friendGift',
  7: 'order',
  8: 'summonTimes',
  9: 'guildAssist',
  10: 'guildSecret',
  11: 'towerFight',
  12: 'convoy',
  13: 'randShopBuy',
  14: 'auction',
};

/** Counts what members do for their guild. Their own activity grows with it, and so does that of the guild. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const tasks = player.table('mydb_guildtask_tbl');
  const levels = player.table('mydb_guildhuoyue_tbl');
  const counts = new Map<number, number>();
  const claimed = new Set<number>();
  let level = 1;
  let points = 0;
  const rowOf = (lev: number) => levels.find((row) => row['活跃等级|d'] === lev);
  // Claimed prizes travel as one sum of powers of two: indexes 1 and 3 give 2 + 8 = 10.
  const tell = () =>
    player.send('6.116', {
      log: Array.from(counts, ([itemid, itemcount]) => ({ itemid, itemcount })),
      val: { itemid: level, itemcount: points },
      prize: [...claimed].reduce((sum, id) => sum + 2 ** id, 0),
    });
  const rise = (more: number) => {
    points += more;
    const before = level;
    // One gain may lift several levels. If level 1 needs 100 and level 2 needs 150, then 270
    // points end at level 3 with 20 left. On the last level points just pile up.
    for (let row = rowOf(level); row && rowOf(level + 1) && points >= row['升级所需经验|d']; row = rowOf(level)) {
      points -= row['升级所需经验|d'];
      level++;
    }
    if (level > before) player.allStrengthChanged();
  };
  return {
    opensWith: 1, // 宗门
    login: tell,
    newDay: () => {
      counts.clear();
      tell();
    },
    did: (what, count) => {
      const guild = guilds.of(player);
      const counted = guild ? tasks.filter((row) => deeds[row['目标类型|d']] === what) : [];
      for (const row of counted) {
        const type = row['目标类型|d'];
        const goal = row['完成次数|d'];
        const before = counts.get(type) ?? 0;
        counts.set(type, before + count);
        // Pays only on the step that crosses the goal: with a goal of 3, going from 2 to 3 pays,
        // and from 3 to 4 does not.
        if (before >= goal || before + count < goal) continue;
        rise(row['奖励活跃点数|d']);
        guilds.addActivity(guild!, row['奖励活跃点数|d']);
        guilds.refresh(guild!);
        player.did('guildTask');
      }
      if (counted.length) tell();
    },
    passes: () => {
      // Whoever joins another guild brings their own activity.
      const own = guilds.of(player)?.member(player.id);
      if (own) own.activity = level;
    },
    // Outside a guild the attributes are gone, but the level is kept for the next one.
    adds: () => (guilds.of(player) ? { attrs: rowOf(level)?.['属性|s'] } : {}),
    '6.123': ({ index }) => {
      const row = rowOf(index);
      // A level that is unknown, not yet reached or already claimed gets no answer at all.
      if (!row || index > level || claimed.has(row['Index|d']) || !guilds.of(player)) return;
      claimed.add(row['Index|d']);
      player.award(row['奖励道具|s']);
      tell();
    },
  };
});
