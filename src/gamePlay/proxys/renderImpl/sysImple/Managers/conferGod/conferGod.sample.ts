/*
 * Plays the server's part of the altar for a player: it keeps who stands where, judges requests to
 * place or remove a hero, and sends the whole list as 2.129. Each alteration goes through change,
 * which sorts the list, works out the attributes of the camps concerned, tells the client and has
 * all strength counted again. The attributes kept in attrs are what adds hands to heroes, and
 * heroChanged compares them with fresh ones.
 */
import { busyCode, numbers, sample, Yard } from '#sample';
import type { Condition } from './conferRules';
import { ALTAR, bestCopy, CORE, ConferOper, firstUnmet, keepsCore, MOST_STARS, OPENS } from './conferRules';

/** Results of the altar, under "2.129". */
const Ret = {
  PLACED: 0,
  UNKNOWN: 1,
  UNFIT: 3,
  CLOSED: 4,
} as const;

interface Placed {
  readonly camp: number;
  readonly index: number;
  readonly onlyid: number;
}

/** Heroes stand on the altar for their camp, and strengthen all heroes of it. */
export default sample((player) => {
  let placed: readonly Placed[] = [];
  const slots = player.table('mydb_fengshentai_tbl');
  const tiers = player.table('mydb_fengshentaishuxing_tbl');
  /** With the star that a link lends it. */
  const rowOf = (onlyid: number) => {
    const hero = player.heroes.get(onlyid);
    return hero && player.row('mydb_cardobj_tbl', player.lifted(hero).cardid);
  };
  const slotOf = (camp: number, index: number) =>
    slots.find((row) => row['种族|d'] === camp && row['封神id|d'] === index);
  // A hero the player no longer has counts as 0 stars.
  const starOf = (onlyid: number): number => rowOf(onlyid)?.['星级|d'] ?? 0;
  const standing = (camp: number) => placed.filter((each) => each.camp === camp);
  const totalOf = (camp: number): number => standing(camp).reduce((sum, { onlyid }) => sum + starOf(onlyid), 0);
  const conditionsOf = (camp: number, index: number): Condition[] =>
    numbers(slotOf(camp, index)?.['解锁条件|s']).map(([type, value]) => ({ type, value }));
  // Heroes can stand there without effect: when their stars are below the place's minimum, or in
  // the core when the camp's total no longer keeps it.
  const isActive = ({ camp, index, onlyid }: Placed): boolean =>
    starOf(onlyid) >= (slotOf(camp, index)?.['放入英雄最低星级|d'] ?? 0) &&
    (index !== CORE || keepsCore(conditionsOf(camp, index), totalOf(camp)));

  const attrs = new Map<number, string>();
  const attrsOf = (camp: number): string => {
    const heroes = standing(camp)
      .filter(isActive)
      .map((each) => ({ ...each, star: starOf(each.onlyid), row: rowOf(each.onlyid) }));
    // Among copies of a hero in this camp only the one bestCopy picks passes. The test is by
    // identity, which works because both sides come from the same array.
    const counted = heroes.filter(
      (each) => bestCopy(heroes.filter(({ row }) => row?.['英雄标识|d'] === each.row?.['英雄标识|d'])) === each,
    );
    const given = counted.flatMap(({ index, row }) => [
      row?.['封神属性|s'],
      slotOf(camp, index)?.['是否为阵眼|d'] ? row?.['阵眼属性|s'] : '',
    ]);
    const total = totalOf(camp);
    const tier = tiers.findLast((row) => row['种族|d'] === camp && row['星级总数|d'] <= total);
    // Blank parts are dropped first, so that no empty entry stands between the bars.
    return [...given, tier?.['星级属性|s']].filter(Boolean).join('|');
  };

  const tell = (): void =>
    player.send('2.129', { datas: placed.map((each) => ({ ...each, isactive: isActive(each) })) });
  const change = (now: readonly Placed[]): void => {
    // Camps from before and after are both needed: one whose last hero leaves would otherwise keep
    // its attributes.
    const camps = new Set([...placed, ...now].map(({ camp }) => camp));
    placed = now.toSorted((a, b) => a.camp - b.camp || a.index - b.index);
    // Done before anybody is told, as adds reads attrs when strength is counted again.
    for (const camp of camps) attrs.set(camp, attrsOf(camp));
    tell();
    player.allStrengthChanged();
  };

  const isOpen = (camp: number, index: number): boolean => {
    const row = slotOf(camp, index);
    const stars = [...player.heroes.keys()].flatMap((onlyid) => {
      const hero = rowOf(onlyid);
      return hero?.['阵营|d'] === camp ? Math.min(hero['星级|d'], player.setting(MOST_STARS)) : [];
    });
    const altar = Yard.of(player).at(ALTAR)?.level;
    // The 0 covers a player without heroes of the camp, for whom Math.max alone would give
    // -Infinity.
    const reached = { share: player.crystalLevel, total: totalOf(camp), star: Math.max(0, ...stars), altar };
    return !!row && !row['敬请期待|d'] && !firstUnmet(conditionsOf(camp, index), reached);
  };

  const place = (camp: number, index: number, onlyid: number): number => {
    const slot = slotOf(camp, index);
    const hero = rowOf(onlyid);
    if (!slot || !hero) return Ret.UNKNOWN;
    if (hero['阵营|d'] !== camp) return Ret.UNFIT;
    // Any code but 0 goes back to the client as the result.
    const busy = busyCode(player, [onlyid], 'standInAltar');
    if (busy) return busy;
    const star = hero['星级|d'];
    if (star < slot['放入英雄最低星级|d'] || star > player.setting(MOST_STARS)) return Ret.UNFIT;
    if (slot['阵眼英雄|s'] && !slot['阵眼英雄|s'].split('|').includes(`${hero['英雄标识|d']}`)) return Ret.UNFIT;
    if (!isOpen(camp, index)) return Ret.CLOSED;
    // Who has this place makes room.
    const others = placed.filter((each) => each.camp !== camp || each.index !== index);
    // Whoever stood here leaves in the same step, so the client gets one list and never sees the
    // place empty.
    change([...others, { camp, index, onlyid }]);
    return Ret.PLACED;
  };

  return {
    opensWith: OPENS,
    login: tell,
    // Gives 'altar' for a hero who stands here and false for others.
    holds: (cardonlyid) => placed.some(({ onlyid }) => onlyid === cardonlyid) && 'altar',
    heroGone: ({ cardonlyid }) => {
      if (placed.some(({ onlyid }) => onlyid === cardonlyid))
        change(placed.filter(({ onlyid }) => onlyid !== cardonlyid));
    },
    heroChanged: ({ cardonlyid }) => {
      const entry = placed.find(({ onlyid }) => onlyid === cardonlyid);
      // Passing the same list is enough: change works out the attributes again. If they are as
      // before, nothing is sent.
      if (entry && attrs.get(entry.camp) !== attrsOf(entry.camp)) change(placed);
    },
    // A card without a row looks up camp -1 and gets no attributes.
    adds: ({ cardid }) => ({ attrs: attrs.get(player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] ?? -1) ?? '' }),
    '2.130': ({ camp, index, mType, onlyid }) => {
      if (mType === ConferOper.PLACE) return player.result('2.129', place(camp, index, onlyid));
      const entry = placed.find((each) => each.onlyid === onlyid && each.camp === camp);
      // The entry was found by hero and camp; the index in the request isn't looked at.
      if (mType !== ConferOper.TAKE_OFF || !entry) return player.result('2.129', Ret.UNKNOWN);
      change(placed.filter((each) => each !== entry));
      // The code 0 serves for leaving as well, and follows the new list that change has sent.
      player.result('2.129', Ret.PLACED);
    },
  };
});
