/*
 * Plays the server of the daily dungeons for one player, with one state per type: the highest
 * difficulty won and the sweeps used today. "7.18" asks for both battles and sweeps: a level above
 * the one won goes to fight, any other to sweep, and each returns 0 or a Refusal. Changes are told
 * through "7.17", the gifts of a sweep through "7.13".
 */
import { asList, Chore, Events, isUnlocked, JADE, sample, vipExtra } from '#sample';

/** Codes of "7.18". */
const Refusal = {
  CLOSED: 1,
  WRONG: 2,
  NO_TRIES: 3,
  TOO_POOR: 4,
  LOW_LEVEL: 6,
  WEAK: 7,
} as const;
const FUNCTION = 12;
const VIP_TRIES = 5;
const PARTS = 10_000;
/** Type of the event that changes prices. */
const LIMIT = 2;
/** Its sub type. */
const LOOP = 37;
/** Global parameter: by how much it does. */
const FACTOR = 382; // 每日试炼循环活动的换算系数（万分比）

/** Battles for the difficulties of daily dungeons, and sweeps of the highest one. */
export default sample((player) => {
  const rows = player.table('mydb_richangfuben_tbl_utf8');
  const types = [...new Set(rows.map((row) => row['副本类型|d']))];
  const states = new Map(types.map((nType) => [nType, { nType, nLevel: 0, nFree: 0, nBuy: 0 }]));
  const sync = () => player.send('7.17', { datas: [...states.values()] });
  // While the event runs, a setting of 5000 halves the price; otherwise the factor is 1.
  const factor = () => (Events.of(player).get(LIMIT, LOOP).id ? player.setting(FACTOR) / PARTS : 1);

  const fight = (nType: number, nLevel: number): number => {
    const row = rows.find((each) => each['副本类型|d'] === nType && each['副本难度|d'] === nLevel);
    const state = states.get(nType);
    // No difficulty can be skipped: with 3 won, 4 is the one that may be fought.
    if (!row || !state || nLevel !== state.nLevel + 1) return Refusal.WRONG;
    // Closed through day openDay and open the day after, as the client counts it.
    if (player.serverDay <= row['开服天数|d']) return Refusal.CLOSED;
    if (player.level < row['进入等级|d']) return Refusal.LOW_LEVEL;
    if (player.power < row['挑战需求战力|d']) return Refusal.WEAK;
    // The level rises in the callback, once the battle is won; the 0 returned below says that it
    // has begun.
    player.play(player.fight(row['副本id|d']), (win) => {
      // Asked for twice, it is won once.
      if (!win || nLevel <= state.nLevel) return {};
      state.nLevel = nLevel;
      player.did('dailyTrial');
      return { items: row['通关奖励|s'], tell: sync };
    });
    return 0;
  };

  /** Sweeps that are still free today. */
  const freeOf = (nType: number): number =>
    Math.max(
      0,
      (rows.find((each) => each['副本类型|d'] === nType)?.['每日免费次数|d'] ?? 0) - (states.get(nType)?.nFree ?? 0),
    );
  // Multiplies each count: "7_2" swept 3 times gives "7_6".
  const giftsOf = (row: (typeof rows)[number], num: number): string =>
    asList(row['扫荡奖励|s'])
      .map(({ itemcount, itemid }) => `${itemid}_${Number(itemcount) * num}`)
      .join('|');

  const sweep = (nType: number, nLevel: number, num: number, agreed: number): number => {
    const row = rows.find((each) => each['副本类型|d'] === nType && each['副本难度|d'] === nLevel);
    const state = states.get(nType);
    if (!row || !state || nLevel < 1 || nLevel > state.nLevel) return Refusal.WRONG;
    const free = freeOf(nType);
    // 5 sweeps with 2 free leave 3 to pay, which neither the agreed number nor the rest of the VIP
    // tries may fall short of. The check is written as !(num >= 1) so that NaN is refused, too.
    const bought = Math.max(0, num - free);
    // What was meant as free is never paid for.
    if (!(num >= 1) || bought > agreed || bought > vipExtra(player, VIP_TRIES) - state.nBuy) return Refusal.NO_TRIES;
    // Paying comes after the other checks and before any count changes, so a refusal leaves the
    // state untouched.
    if (bought && !player.pay(`${JADE}_${Math.round(row['单次扫荡价格|d'] * bought * factor())}`))
      return Refusal.TOO_POOR;
    // Free sweeps go first; the rest has just been paid for.
    state.nFree += Math.min(free, num);
    state.nBuy += bought;
    player.did('dailyTrial', num);
    player.send('7.13', {
      win: true,
      insid: row['副本id|d'],
      items: player.earn(giftsOf(row, num)),
    });
    sync();
    return 0;
  };

  return {
    opensWith: FUNCTION,
    login: sync,
    newDay: () => {
      for (const state of states.values()) state.nFree = state.nBuy = 0;
      sync();
    },
    assists: (chore, all) => {
      if (chore !== Chore.TRIALS || !isUnlocked(player, FUNCTION)) return undefined;
      const gifts: string[] = [];
      for (const { nLevel, nType } of states.values()) {
        const row = rows.find((each) => each['副本类型|d'] === nType && each['副本难度|d'] === nLevel);
        // One sweep, or with all every free one that is left; bought ones are never used here.
        const num = Math.min(freeOf(nType), all ? Number.POSITIVE_INFINITY : 1);
        // Without all, the first dungeon that yields a sweep ends the matter. A dungeon with
        // nothing won has no row to sweep.
        if (!row || !num || (gifts.length && !all)) continue;
        states.get(nType)!.nFree += num;
        player.did('dailyTrial', num);
        gifts.push(giftsOf(row, num));
      }
      sync();
      // No gifts means undefined, not an empty string.
      return gifts.join('|') || undefined;
    },
    '7.18': ({ bought, nLevel, nType, num }) => {
      // An unknown type counts as level 0 here and is refused as WRONG further on.
      const isNext = nLevel > (states.get(nType)?.nLevel ?? 0);
      player.result(
        '7.18',
        !isUnlocked(player, FUNCTION)
          ? Refusal.CLOSED
          : isNext
            ? fight(nType, nLevel)
            : sweep(nType, nLevel, Math.floor(num), bought),
      );
    },
  };
});
