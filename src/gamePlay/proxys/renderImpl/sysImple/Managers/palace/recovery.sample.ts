/*
 * Plays the server's part in taking a hero back: 3.233 tells what would come of it, and 3.130 does
 * it. Both ask `recovery`, so the preview and the deed agree as long as the hero stays the same.
 * The count of free goes is kept for each player and is sent at login, on a new day and after each
 * use.
 */
import { asList, busyCode, fallBack, sample, summed } from '#sample';

const STAR = 348; // 英雄归元要求的星级
const LEVEL = 349; // 英雄归元要求的等级
/**
 * No code is 0, which means success in the answers.
 */
const Refusal = { NO_HERO: 1, NEVER: 2, TOO_FEW: 3 } as const;
const ALWAYS_PAID = -1;
const FREE_A_DAY = 1;
/** The lowest quality. */
const COMMON = 0;

/** Takes heroes back to their first form. */
export default sample((player) => {
  let free = FREE_A_DAY;
  const tellFree = (): void => player.send('3.57', { dayfreerollback: free });

  /** What the hero becomes, and what comes back; or why it can't. */
  const recovery = (id: number) => {
    // Callers tell the outcomes apart by type: a number is a refusal, an object is a result.
    const hero = player.heroes.get(id);
    if (!hero) return Refusal.NO_HERO;
    const busy = busyCode(player, [id]);
    if (busy) return busy;
    const form = player.row('mydb_cardobj_tbl', hero.cardid)!;
    // Common heroes have used up common ones.
    const kind = { '星级|d': form['星级|d'], '回退类型|d': Number(form['品质|d'] === COMMON) };
    const row = player.rowWith('mydb_yingxionghuitui_tbl', kind);
    const back = row && fallBack(player, hero, player.setting(STAR), player.setting(LEVEL));
    return back ? { row, after: back.after, items: summed(`${row['返还道具|s']}|${back.items}`) } : Refusal.NEVER;
  };
  const pay = (row: { '消耗道具|s': string; '消耗资源|s': string; '每天限制次数|d': number }): boolean => {
    // With one free go left, the first recovery brings `free` to 0 and the next one pays. Rows
    // marked -1 pay every time and leave the free go untouched.
    if (row['每天限制次数|d'] === ALWAYS_PAID || free <= 0)
      return player.pay(`${row['消耗道具|s']}|${row['消耗资源|s']}`);
    free--;
    tellFree();
    return true;
  };

  return {
    opensWith: 69, // 英雄还原
    login: tellFree,
    newDay: () => {
      free = FREE_A_DAY;
      tellFree();
    },
    '3.233': ({ cardonlyid, mode }) => {
      // Events have rules of their own.
      if (mode) return;
      const found = recovery(cardonlyid);
      // A refused preview is answered as 3.130, not under its own number.
      if (typeof found === 'number') return player.result('3.130', found);
      player.result('3.233', 0, { parm1: found.after.cardid, parm2: found.after.lev, items: asList(found.items) });
    },
    '3.130': ({ cardonlyid, mode }) => {
      if (mode) return;
      const found = recovery(cardonlyid);
      if (typeof found === 'number') return player.result('3.130', found);
      // Payment comes after all other refusals and before the hero changes, so a refused request
      // costs nothing.
      if (!pay(found.row)) return player.result('3.130', Refusal.TOO_FEW);
      const { cardid, lev } = found.after;
      player.updateHero(found.after);
      player.strengthChanged(cardonlyid);
      player.result('3.130', 0, { parm1: cardid, parm2: lev, items: player.gain(found.items) });
    },
  };
});
