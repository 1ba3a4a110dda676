/*
 * Plays the server for rebirths, rollbacks and splitting up. Each request first gets a refusal
 * code, where 0 means allowed, and only then touches the player's heroes and items. What comes
 * back is always worked out while the heroes are still unchanged. The count of rebirths is held
 * here in memory, and each change is sent to the client.
 */
import { asList, busyCode, Investment, JADE, sample } from '#sample';

const REBIRTHS = 61;
const PERFORM = 1;
const TIMES_A_DAY = 337; // 英雄每日重生次数
const COSTS_FROM = 338; // 英雄多少级起重生要花鸣玉
const PRICE = 339; // 英雄重生一次的鸣玉
const Rebirth = { NO_HERO: 1, NOTHING: 2, TOO_DEAR: 3, USED_UP: 6 } as const;
const Back = { NO_HERO: 1, NEVER: 2 } as const;
const MOST_BACK = 100;
const Resolve = { NO_HERO: 1, NEVER: 2 } as const;

/** Gives back what heroes have cost. */
export default sample((player) => {
  const invested = new Investment(player);
  const yieldOf = (cardid: number): string => player.row('mydb_cardobj_tbl', cardid)?.['拆分获得道具|s'] ?? '';
  let rebirths = 0;
  // Takes a difference, not a total: after three rebirths a new day passes -3, which sends a
  // finalValue of 0. Login passes 0 just to tell the client the count.
  const countRebirths = (more: number): void => {
    rebirths += more;
    player.send('2.2', { type: REBIRTHS, finalValue: rebirths, changed: more });
  };

  const refusalOfRebirth = (id: number): number => {
    const hero = player.heroes.get(id);
    if (!hero) return Rebirth.NO_HERO;
    // A hero of level 1 is refused whatever its rank, and before its duties or the daily count are
    // looked at.
    if (hero.lev <= 1) return Rebirth.NOTHING;
    const busy = busyCode(player, [id], 'rebirth');
    return busy || (rebirths >= player.setting(TIMES_A_DAY) ? Rebirth.USED_UP : 0);
  };
  const refusalOfResolve = (id: number): number => {
    const hero = player.heroes.get(id);
    if (!hero) return Resolve.NO_HERO;
    return yieldOf(hero.cardid) ? busyCode(player, [id]) : Resolve.NEVER;
  };
  const refusalOfBack = (ids: readonly number[]): number => {
    // An empty list, more than 100 heroes or a repeated id is refused: [7, 7] makes a set of 1,
    // fewer than its 2 ids. Without this a repeated hero would be paid for twice.
    if (!ids.length || ids.length > MOST_BACK || new Set(ids).size < ids.length) return Back.NEVER;
    if (!ids.every((id) => player.heroes.has(id))) return Back.NO_HERO;
    if (!ids.every((id) => player.row('mydb_cardobj_tbl', player.heroes.get(id)!.cardid)?.['能否献祭|d']))
      return Back.NEVER;
    return busyCode(player, ids);
  };
  // Expects ids that refusalOfBack has passed, since it takes for granted that each hero exists.
  const backOf = (ids: readonly number[]): string => {
    const heroes = ids.map((id) => player.heroes.get(id)!);
    return invested.sumOf(...heroes.map((hero) => invested.sacrificeOf(hero)));
  };

  return {
    opensWith: 65, // 英雄殿
    login: () => countRebirths(0),
    newDay: () => countRebirths(-rebirths),
    '3.129': ({ cardonlyid, operate }) => {
      const answer = (errorcode: number, items = ''): void =>
        player.send('3.129', { cardonlyid, operate, errorcode, itemlist: asList(items) });
      const refusal = refusalOfRebirth(cardonlyid);
      if (refusal) return answer(refusal);
      const hero = player.heroes.get(cardonlyid)!;
      // Must be read before updateHero, because growthOf goes by the level and rank that are reset
      // there.
      const items = invested.growthOf(hero);
      // Any other operate is a preview: it answers with the items and changes nothing.
      if (operate !== PERFORM) return answer(0, items);
      // Below the level of COSTS_FROM it is free; from that level on the price is due, and failing
      // to pay leaves the hero as it was.
      const price = hero.lev < player.setting(COSTS_FROM) ? 0 : player.setting(PRICE);
      if (price && !player.pay(`${JADE}_${price}`)) return answer(Rebirth.TOO_DEAR);
      player.updateHero({ cardonlyid, lev: 1, insqua: 0 });
      player.gain(items);
      countRebirths(1);
      answer(0, items);
    },
    '3.80': ({ cardonlyid: ids }) => {
      const refusal = refusalOfBack(ids);
      if (refusal) player.result('3.79', refusal);
      else {
        // The preview adds up both parts by asking returnsOf, while 3.79 below gets the second
        // part from removing the heroes.
        const returned = ids.map((id) => player.returnsOf(player.heroes.get(id)!).items);
        player.send('3.80', { cardonlyid: ids, items: asList(invested.sumOf(backOf(ids), ...returned)) });
      }
    },
    '3.79': ({ cardonlyid: ids }) => {
      const refusal = refusalOfBack(ids);
      if (refusal) return player.result('3.79', refusal);
      // Comes before removeHeroes, after which the heroes could no longer be looked up.
      const items = backOf(ids);
      const returned = player.removeHeroes(ids);
      const infos = [...player.gain(items), ...returned];
      player.did('heroResolve', ids.length);
      player.result('3.79', 0);
      player.send('28.43', { infos });
    },
    '3.187': ({ cardonlyid: ids }) => {
      // The first refusal stands for the whole list, so either all heroes are split or none.
      // Repeated ids have no code of their own and answer NO_HERO.
      const refusal = ids.map(refusalOfResolve).find(Boolean);
      if (refusal || new Set(ids).size < ids.length) return player.result('3.187', refusal ?? Resolve.NO_HERO);
      const given = ids.map((id) => yieldOf(player.heroes.get(id)!.cardid)).join('|');
      const infos = [...player.gain(given), ...invested.useUp(ids)];
      player.did('heroResolve', ids.length);
      player.result('3.187', 0);
      player.send('28.43', { infos });
    },
  };
});
