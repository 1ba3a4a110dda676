/*
 * Answers the riddle messages for a sample player: '28.161' solves a riddle or claims its gift,
 * and '28.162' tells how far the player is. Both share index, the next riddle to solve: solve
 * moves it on, claim only reads it.
 */
import { sample } from '#sample';
import { OP_CHAPTER } from './riddleClaims';

const Result = { DONE: 0, UNKNOWN: 1, TOO_EARLY: 2, TAKEN: 3 } as const;

/** Riddles in their order; some bring a gift besides. */
export default sample((player) => {
  const riddles = player.table('mydb_minigames_tbl');
  const taken = new Set<number>();
  let index = 1;
  const tell = () => player.send('28.162', { index, infos: [...taken] });

  const solve = (id: number): number => {
    const row = riddles.find((row) => row['接取触发引导组|d'] === id);
    if (!row) return Result.UNKNOWN;
    // With index 3, riddle 2 is TAKEN and riddle 4 TOO_EARLY.
    if (id < index) return Result.TAKEN;
    if (id > index || row['关卡开启条件|d'] > player.done('stagePass')) return Result.TOO_EARLY;
    index++;
    player.gain(row['奖励|s']);
    return Result.DONE;
  };

  const claim = (id: number): number => {
    const gift = riddles.find((row) => row['接取触发引导组|d'] === id)?.['阶段奖励|s'];
    if (!gift) return Result.UNKNOWN;
    if (taken.has(id)) return Result.TAKEN;
    if (id >= index) return Result.TOO_EARLY;
    taken.add(id);
    player.award(gift);
    return Result.DONE;
  };

  return {
    login: tell,
    '28.161': ({ nindex, optype }) => {
      // This runs before tell, so that '28.162' already carries the new index or gift.
      const errcode = optype === OP_CHAPTER ? claim(nindex) : solve(nindex);
      // Whoever has gone on without it comes back.
      tell();
      player.send('28.161', { nindex, optype, errcode });
    },
  };
});
