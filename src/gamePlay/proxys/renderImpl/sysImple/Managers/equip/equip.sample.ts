import type { Int64, stSingleCardInfo } from '#netData';
import type { Item } from '#sample';
import { isOpenTo, once, oneOfEach, sample, unfitOf } from '#sample';

const Refusal = { NO_ITEM: 1, NO_HERO: 2, CLOSED: 8 } as const;
/** Kind of places that open one by one, for divine gear. */
const DIVINE = 9;
/** The first slot of divine gear. */
const FIRST_DIVINE = 6;
/** Of a hero's slots those for gear. Treasures and the like add what they give by themselves. */
const SLOTS = [0, 1, 2, 3];
const LEVELS_A_GRADE = 12;
const HIGHEST = 12;

const pieceFor = (level: number, slot: number, more = 0): number =>
  110000 + 10 * (Math.min(HIGHEST, 1 + Math.floor(level / LEVELS_A_GRADE)) + more) + slot;

/** Heroes wear gear. Whatever has a row of gear goes the same way. */
export default sample((player) => {
  const rowOf = ({ dwBaseID }: Item) => player.row('mydb_item_equip_tbl', dwBaseID);
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === DIVINE);
  // Features with a slot of their own say who can't wear what, and why.
  const refusals = unfitOf(player);
  const refusalOf = (id: Int64, cardonlyid: number): number => {
    const item = player.kindOf(id) ? player.item(id) : undefined;
    const hero = player.heroes.get(cardonlyid);
    if (!item || !rowOf(item)) return Refusal.NO_ITEM;
    return hero ? unfitFor(item, hero) : Refusal.NO_HERO;
  };
  const unfitFor = (item: Item, hero: stSingleCardInfo): number => {
    const row = rowOf(item)!;
    const place = places.find((each) => each['格子索引|d'] === row['index|d'] - FIRST_DIVINE);
    return place && !isOpenTo(player, hero, place) ? Refusal.CLOSED : (refusals[row['index|d']]?.(item, hero) ?? 0);
  };
  const shedBy = (hero: stSingleCardInfo): readonly Item[] =>
    player.wornBy(hero.cardonlyid).filter((item) => unfitFor(item, hero));
  const suitsOf = (worn: readonly Item[]): string[] =>
    player
      .table('mydb_item_equiptz_tbl')
      .filter(
        (row) => worn.filter((item) => rowOf(item)?.['suitID|d'] === row['套装ID|d']).length >= row['套装收集进度|d'],
      )
      .map((row) => row['套装属性|s']);

  return {
    // One that has lost a star also loses what that had opened.
    heroChanged: (hero) => {
      for (const { i64ItemID } of shedBy(hero)) player.takeOff(i64ItemID);
    },
    outgrown: (hero) => ({ items: oneOfEach(shedBy(hero).map(({ dwBaseID }) => dwBaseID)) }),
    // A set to wear, and of each slot a better piece.
    begin: (level) =>
      player.gain(SLOTS.flatMap((slot) => [`${pieceFor(level, slot)}_3`, `${pieceFor(level, slot, 1)}_1`]).join('|')),
    // Whoever comes first has the better pieces, and what there is only one of.
    dress: ({ cardonlyid }, level) => {
      player.gain(SLOTS.map((slot) => `${pieceFor(level, slot)}_1`).join('|'));
      const pieces = player.table('mydb_item_equip_tbl').flatMap((row) => player.pilesOf(row['id|d']));
      const fitting = pieces.filter(({ i64ItemID }) => !refusalOf(i64ItemID, cardonlyid));
      // Tables name the better ones later.
      const best = new Map(fitting.map((item) => [rowOf(item)?.['index|d'], item]));
      for (const { i64ItemID } of best.values()) player.putOn(i64ItemID, cardonlyid);
    },
    adds: ({ cardonlyid }) => {
      const worn = player.wornBy(cardonlyid).filter((item) => SLOTS.includes(rowOf(item)?.['index|d'] ?? -1));
      return { attrs: [...worn.map((item) => rowOf(item)?.['attrs|s'] ?? ''), ...suitsOf(worn)].join('|') };
    },
    '3.6': ({ cardonlyid, i64WearId }) => {
      const nErrorCode = refusalOf(i64WearId, cardonlyid);
      const btPos = (!nErrorCode && rowOf(player.item(i64WearId)!)?.['index|d']) || 0;
      const i64TakeOffId = nErrorCode ? 0 : player.putOn(i64WearId, cardonlyid);
      player.send('3.19', { nErrorCode, roleIndex: cardonlyid, btPos, i64WearId, i64TakeOffId });
    },
    '3.7': ({ cardonlyid, itemid }) => {
      const thecode = cardonlyid && player.wearerOf(itemid) === cardonlyid ? 0 : Refusal.NO_ITEM;
      if (!thecode) player.takeOff(itemid);
      player.send('3.16', { thecode, itemid, cardonlyid });
    },
    '3.17': ({ cardonlyid, i64EquipId }) => {
      const ids = once(i64EquipId);
      const nErrorCode = ids.map((id) => refusalOf(id, cardonlyid)).find(Boolean) ?? 0;
      if (!nErrorCode) for (const id of ids) player.putOn(id, cardonlyid);
      player.send('3.18', { nErrorCode });
    },
  };
});
