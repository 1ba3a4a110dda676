/*
 * Plays the server's part in the towers. TowerRun does the reckoning, and this keeps the current
 * climb, the number of stages won and an ending that was not yet acknowledged. Each change is told
 * as a full state in 28.171 before the reply to the request, so the client can draw from it.
 */
import type { Row } from '#sample';
import { numbers, sample } from '#sample';
import { TowerResult } from './TowerResult';
import { TowerRun } from './TowerRun';

type Stage = Row<'mydb_zhangjian_tbl'>;

/** Towers that a hero climbs by beating the weaker ones first. */
export default sample((player) => {
  const stages = player.table('mydb_zhangjian_tbl');
  /** How many were ever won. */
  let won = 0;
  let run: TowerRun | null = null;
  let current: Stage = stages[0];
  /** How the climb ended, until the player leaves it: who had no line hears it again. */
  let end: (() => void) | null = null;

  const tell = (): void => {
    const last = stages[stages.length - 1];
    // `won` is also the index of the next stage. When none is left, the limit becomes the last
    // chapter plus one, stage 1.
    const next = stages[won];
    player.send('28.171', {
      level_challenge: current['关卡章节|d'],
      stage_challenge: current['关卡id|d'],
      level_limite: next?.['关卡章节|d'] ?? last['关卡章节|d'] + 1,
      stage_limite: next?.['关卡id|d'] ?? 1,
      monster_already_die_num: run?.kills ?? 0,
      items: run?.items ?? [],
      monsters: run?.monsters ?? [],
      player_power: run?.power ?? 0,
    });
  };

  const finish = (say: () => void): void => {
    // Must precede `tell`, so that the state goes out with empty monsters and the client sees no
    // climb.
    run = null;
    end = say;
    tell();
    say();
  };

  return {
    login: () => {
      tell();
      end?.();
    },
    '28.172': ({ level, stage }) => {
      const index = stages.findIndex((row) => row['关卡章节|d'] === level && row['关卡id|d'] === stage);
      const row = stages[index];
      // An index equal to `won` is the next new stage, and a smaller one may be played again. An
      // unknown stage gives no row and is dropped without a reply, as are the others refused here.
      if (!row || index > won || row['条件|d'] > player.done('stagePass')) return;
      current = row;
      end = null;
      run = new TowerRun({
        fight: row['主角基础战力|d'],
        monsters: numbers(row['怪物|s']),
        boss: numbers(row['boss|s'])[0],
        items: numbers(row['局内道具|s']),
        times: row['出现时机|s'].split('|').map(Number),
      });
      tell();
      player.send('28.172', { level, stage });
    },
    '28.173': ({ index }) => {
      // False is a lost fight and ends the climb; null means no climb, or nobody there, and leaves
      // things as they are.
      const isBeaten = run?.attack(index) ?? null;
      if (isBeaten === false) {
        finish(() => player.send('28.173', { index, result: TowerResult.DEFEAT }));
        return;
      }
      if (isBeaten) tell();
      player.send('28.173', { index, result: isBeaten ? TowerResult.DONE : TowerResult.NOTHING });
    },
    '28.174': () => {
      if (!run) return player.send('28.174', { result: TowerResult.NOTHING });
      const isBeaten = run.attackBoss();
      // Must be settled before `won` grows. Winning an earlier stage again gives DONE and no
      // reward.
      const isFirst = isBeaten && stages[won] === current;
      if (isFirst) {
        won++;
        player.gain(current['关卡奖励|s']);
      }
      const result = isFirst ? TowerResult.FIRST : isBeaten ? TowerResult.DONE : TowerResult.LOST;
      finish(() => player.send('28.174', { result }));
    },
    '28.175': ({ index }) => {
      const isPicked = run?.pick(index) ?? false;
      if (isPicked) tell();
      player.send('28.175', { index, result: isPicked ? TowerResult.DONE : TowerResult.NOTHING });
    },
    '28.176': () => {
      // The player has left, so the next login must not repeat the ending.
      run = end = null;
      player.send('28.176', { result: TowerResult.DONE });
    },
  };
});
