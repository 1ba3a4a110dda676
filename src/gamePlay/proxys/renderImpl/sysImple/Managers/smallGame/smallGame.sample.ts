import type { Row } from '#sample';
import { LonePlay, sample } from '#sample';

const Operation = { BEGIN: 0, WON: 1, SWEEP: 2 } as const;
/** The only one that can be played so far. */
const KNIVES = 1;
/** Nobody wins faster, in seconds. */
const FASTEST = 10;

/** Levels of small games: the first victory brings most, and won ones can be swept once a day. */
export default sample((player) => {
  const levels = player.table('mydb_MiniGamelevel');
  const won = new Set<number>();
  const swept = new Set<number>();
  const play = new LonePlay(player);
  let run: Row<'mydb_MiniGamelevel'> | null = null;

  const tell = (): void => player.send('28.253', { won: [...won], swept: [...swept] });
  const give = (items: string): void => {
    player.award(items);
    tell();
  };
  return {
    opensWith: 68802000, // 小戏台
    login: () => {
      play.login();
      tell();
    },
    newDay: () => {
      swept.clear();
      tell();
    },
    '28.252': ({ gameid, levelid, optype }) => {
      const level = levels.find((row) => row['小游戏ID|d'] === gameid && row['关卡id|d'] === levelid);
      if (!level || gameid !== KNIVES) return;
      const key = level['key|d'];
      if (optype === Operation.BEGIN) {
        run = level;
        play.begins();
      } else if (optype === Operation.WON) {
        const isWon = run === level && play.wins(FASTEST);
        run = null;
        if (!isWon || won.has(key)) return;
        won.add(key);
        give(level['首通奖励|s']);
      } else if (optype === Operation.SWEEP && won.has(key) && !swept.has(key)) {
        swept.add(key);
        give(level['扫荡奖励|s']);
      }
    },
  };
});
