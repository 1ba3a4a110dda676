/*
 * Plays the server for pills, with three counts per hero kept in danyao. takenBy turns that list
 * into an array in the order of KINDS, and save writes such an array back and reports the hero's
 * strength as changed. The named hooks tell what pills add, what a hero returns and what it must
 * give up, while 3.142, 3.210 and 3.211 take, preview and give back.
 */
import type { stSingleCardInfo } from '#netData';
import { oneOf, sample } from '#sample';

const PILL = 396; // 英雄服用的灵丹（道具）
const MOST = 100;
/** The player's level from which they have pills. */
const OPENS = 100;
const Result = { WRONG: 1, TOO_FEW: 2, FULL: 3 } as const;
/** Kinds go by the attribute that they raise. */
const KINDS = [
  { itemid: 1, cap: 'hp|d', gain: 395 },
  { itemid: 2, cap: 'attack|d', gain: 393 },
  { itemid: 3, cap: 'defence|d', gain: 394 },
] as const;

/** Heroes take pills: each raises one of the attributes that still has room, by chance. */
export default sample((player) => {
  const pill = player.setting(PILL);
  const takenBy = (id: number): number[] => {
    const taken = player.heroes.get(id)?.danyao ?? [];
    return KINDS.map(({ itemid }) => Number(taken.find((each) => each.itemid === itemid)?.itemcount ?? 0));
  };
  const totalOf = (id: number): number => takenBy(id).reduce((sum, count) => sum + count, 0);
  const danyaoOf = (counts: readonly number[]) => KINDS.map(({ itemid }, i) => ({ itemid, itemcount: counts[i] }));
  /** How many its star allows, also one that is lent. */
  const rowFor = (hero: stSingleCardInfo) =>
    player.row('mydb_yingxiongdanyao_tbl', player.row('mydb_cardobj_tbl', player.lifted(hero).cardid)?.['星级|d'] ?? 0);
  const save = (cardonlyid: number, counts: readonly number[]): void => {
    player.updateHero({ cardonlyid, danyao: danyaoOf(counts) });
    player.strengthChanged(cardonlyid);
  };

  // Returns 0 on success, otherwise a Result code. The counts are a fresh array, so the hero stays
  // as it was when paying fails. Only pills that found room are paid for: with 10 taken of 15 in
  // all, a wish for 10 more takes and pays for 5.
  const take = (id: number, item: number, count: number): number => {
    const hero = player.heroes.get(id);
    const row = hero && rowFor(hero);
    if (!row || item !== pill || count < 1 || count > MOST) return Result.WRONG;
    const counts = takenBy(id);
    let taken = 0;
    for (; taken < count; taken++) {
      // Indexes of the kinds with room, worked out again for each pill because the last one may
      // have filled a kind.
      const open = KINDS.flatMap(({ cap }, i) => (counts[i] < row[cap] ? [i] : []));
      if (!open.length) break;
      counts[oneOf(open)]++;
    }
    if (!taken) return Result.FULL;
    if (!player.pay(`${pill}_${taken}`)) return Result.TOO_FEW;
    save(id, counts);
    return 0;
  };

  return {
    adds: ({ cardonlyid }) => {
      const counts = takenBy(cardonlyid);
      // With a setting of 100 and 2 pills of the first kind only, this gives 1_200|2_0|3_0.
      return { attrs: KINDS.map(({ gain, itemid }, i) => `${itemid}_${counts[i] * player.setting(gain)}`).join('|') };
    },
    returns: ({ cardonlyid }) => {
      const total = totalOf(cardonlyid);
      return total ? { items: `${pill}_${total}`, hero: { danyao: [] } } : undefined;
    },
    outgrown: (hero) => {
      const counts = takenBy(hero.cardonlyid);
      const row = rowFor(hero);
      // Counts of 5, 5, 5 under caps of 3, 3, 3 keep 9 and return 6. Without a row for the star
      // each cap is 0, and all pills come back.
      const kept = counts.map((count, i) => Math.min(count, row?.[KINDS[i].cap] ?? 0));
      const over = counts.reduce((sum, count, i) => sum + count - kept[i], 0);
      return over ? { items: `${pill}_${over}`, hero: { danyao: danyaoOf(kept) } } : undefined;
    },
    begin: (level) => {
      if (level >= OPENS) player.gain(`${pill}_30`);
    },
    // All that they can take for now.
    dress: ({ cardid, cardonlyid }, level) => {
      const row = player.row('mydb_yingxiongdanyao_tbl', player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0);
      if (level >= OPENS && row)
        save(
          cardonlyid,
          KINDS.map(({ cap }) => row[cap]),
        );
    },
    '3.142': ({ cardonlyid, count, itemid }) =>
      player.send('3.143', { thecode: take(cardonlyid, itemid, Number(count)) }),
    '3.210': ({ cardonlyid }) => {
      const total = totalOf(cardonlyid);
      player.result('3.210', 0, { items: total ? [{ itemid: pill, itemcount: total }] : [] });
    },
    '3.211': ({ cardonlyid }) => {
      const total = totalOf(cardonlyid);
      if (!total) return;
      // The total has to be read before this clears the counts.
      save(cardonlyid, [0, 0, 0]);
      player.award(`${pill}_${total}`);
      player.send('3.211', { cardonlyid });
    },
  };
});
