/*
 * Plays the server's part in the mirror game: it judges the score of a finished stage, keeps the
 * best result, hands out the gift and draws up the ranking of a stage. `best` holds the results of
 * one player by stage number and is what stars, progress and open stages are read from. The same
 * map lies in the shared `all`, so each player's ranking sees the others' results without copying.
 */
import type { Row } from '#sample';
import { event, lookOf, sample } from '#sample';
import { starsOf } from './board/starsOf';

interface Best {
  readonly star: number;
  readonly score: number;
}

const TYPE = 42;
const MAP = 1;
const RANKING = 32;
const RANKED = 30;
const PLACES = 50;
/** Three stars aren't the best that there is. */
const BRIGHTEST = 1.4;
/** The luckiest of many games reach three times what three stars ask for: far beyond it nobody has played. */
const BELIEVED = 10;

/** The mirror game is played on the client; the server keeps the best results, and gives what they are worth. */
export default sample((player) => {
  const stages = player.table('mydb_xiaoxiaole_tbl');
  const best = new Map<number, Best>();
  const all = player.shared('mirror', () => new Map<typeof player, Map<number, Best>>());
  all.set(player, best);
  // The latest result that was accepted, even if it was no record.
  let last: Best & { index: number } = { index: 0, star: 0, score: 0 };

  const starsIn = (chapter: number): number =>
    stages.reduce((sum, row) => sum + (row['章节|d'] === chapter ? (best.get(row['序号|d'])?.star ?? 0) : 0), 0);
  const run = event(player, TYPE, MAP, {
    lasts: true,
    count: (item) => starsIn(item['子条目|d']),
    // Emptied in place, so that `all` goes on holding the same map.
    over: () => best.clear(),
  });
  const goalsOf = (row: Row<'mydb_xiaoxiaole_tbl'>) => ({
    goal1: row['1星达标分数|d'],
    goal2: row['2星达标分数|d'],
    goal3: row['3星达标分数|d'],
  });
  // Sends all results anew. Without any, the highest stage is 0.
  const tell = (): void => {
    const star = [...best].map(([index, result]) => ({ index, ...result, firstprize: true }));
    const allstar = star.reduce((sum, each) => sum + each.star, 0);
    player.send('28.135', {
      index: last.index,
      score: last.score,
      maxindex: Math.max(0, ...best.keys()),
      allstar,
      star,
    });
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    ends: () => void all.delete(player),
    '28.136': ({ index, score }) => {
      const row = stages.find((each) => each['序号|d'] === index);
      // Stage 1 is open from the start, any other once the one before it has a result.
      if (!run.id || !row || !(index === 1 || best.has(index - 1))) return;
      const star = starsOf(score, goalsOf(row));
      // A score without a star leaves no trace, so it opens nothing and gives nothing.
      if (!star || score > BELIEVED * goalsOf(row).goal3) return;
      const before = best.get(index);
      last = { index, star, score };
      if (!before || score > before.score) best.set(index, { star, score });
      // `before` was read ahead of the new entry, so only the first result of a stage brings the
      // gift.
      const prizes = before ? [] : player.gain(row['关卡奖励|s']);
      player.did('pass10');
      tell();
      player.send('28.136', { index, score, star, prizes });
    },
    '16.1': ({ _type, xxltype }) => {
      if (_type !== RANKING) return;
      const row = stages.find((each) => each['序号|d'] % RANKED === xxltype % RANKED);
      if (!row) return;
      const { goal1, goal3 } = goalsOf(row);
      // Scores drop in a curve from 1.4 times `goal3` towards `goal1`. With 1000 and 2000 and 50
      // robots, the first has 2800 and the one at place 25 has 1450.
      const robots = player.robots.map((person, i, { length }) => ({
        person,
        score: Math.round(goal1 + (BRIGHTEST * goal3 - goal1) * (1 - i / length) ** 2),
      }));
      // Who has no result in this stage is left out.
      const players = [...all].flatMap(([person, results]) => {
        const { score } = results.get(row['序号|d']) ?? {};
        return score ? [{ person, score }] : [];
      });
      // Players stand before robots and the sort is stable, so a player wins a tie. Ranks are
      // given after the cut.
      const info = [...players, ...robots]
        .sort((a, b) => b.score - a.score)
        .slice(0, PLACES)
        .map(({ person, score }, i) => ({
          guid: person.id,
          rank: i + 1,
          szName: person.name,
          dwLevel: person.level,
          dwValue: score,
          headId: lookOf(player, person),
          headFrameId: person.frame,
        }));
      player.send('16.2', { retmsgValid: true, _type, info });
    },
  };
});
