/*
 * Plays the server's part for deputies in the sample: it checks requests, stores who serves whom
 * and answers with codes. The links live in sisterInfos of the hero who is served, each with a
 * place from 0 and a deputy's id; whom a hero serves is found by searching all heroes. Changes go
 * through save, which stores them, reports the change of strength and sends the whole seating
 * again.
 */
import type { stSingleCardInfo } from '#netData';
import { busyCode, sample } from '#sample';
import { Wanted } from './Wanted';

const PLACES = 3;
const MIN_STAR = 482; // 副将的最低星级
/**
 * These go out as thecode in 2.90, together with whatever busyCode gives; 0 means accepted.
 */
const Refusal = { NOT_FOUND: 1, CLOSED: 2, TAKEN: 3, SELF: 5 } as const;
const EMPTY = 1;
const columns = ['副将1|s', '副将2|s', '副将3|s', '副将4|s'] as const;

type Hero = stSingleCardInfo;

/** Heroes back others, and strengthen them by their stars and their combat power. */
export default sample((player) => {
  // The position in this list is the place number that messages use, so the order of the rows
  // matters.
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);
  const formOf = (hero: Hero) => player.row('mydb_cardobj_tbl', player.lifted(hero).cardid)!;
  const starOf = (hero: Hero): number => formOf(hero)['星级|d'];
  const deputiesOf = ({ sisterInfos = [] }: Hero) => sisterInfos;
  const mainOf = (id: number): Hero | undefined =>
    [...player.heroes.values()].find((hero) => deputiesOf(hero).some(({ itemcount }) => Number(itemcount) === id));

  // Heroes without deputies are left out. Deputies.set reads a missing hero as one with no
  // deputies, so losing the last one still reaches the client.
  const tell = (): void =>
    player.send('2.88', {
      infos: [...player.heroes.values()].flatMap((hero) =>
        deputiesOf(hero).length ? [{ cardonlyid: hero.cardonlyid, sisters: [...deputiesOf(hero)] }] : [],
      ),
    });
  // Replaces the whole list, so callers pass the entries that stay along with the new one. The
  // hero is stored before tell, which reads the seating back from the player's heroes.
  const save = ({ cardonlyid }: Hero, sisterInfos: Hero['sisterInfos']): void => {
    player.updateHero({ cardonlyid, sisterInfos });
    player.strengthChanged(cardonlyid);
    tell();
  };
  const isWanted = (main: Hero, place: number, deputy: Hero): boolean => {
    // The column holds one wish for each place, as type_value: in "1_3|2_45" place 0 wants a hero
    // of camp 3 and place 1 the hero with sign 45. A missing wish fits nobody.
    const wants = player.row('mydb_cardgrowattr_tbl', formOf(main)['英雄标识|d'])?.['副将类型|s'].split('|')[place];
    const [type, value] = (wants ?? '').split('_').map(Number);
    const form = formOf(deputy);
    return (type === Wanted.CAMP && value === form['阵营|d']) || (type === Wanted.HERO && value === form['英雄标识|d']);
  };

  // The first reason found is the answer, so the order decides what the player is told. The checks
  // for missing heroes come first because the later ones read both.
  const refusalOf = (main: Hero | undefined, deputy: Hero | undefined, place: number): number => {
    if (!main || !deputy) return Refusal.NOT_FOUND;
    if (main === deputy) return Refusal.SELF;
    if (!places[place] || starOf(main) < places[place]['需要星级|d']) return Refusal.CLOSED;
    const busy = busyCode(player, [deputy.cardonlyid]);
    if (busy) return busy;
    // A hero who serves another may not have deputies of its own.
    if (mainOf(main.cardonlyid)) return Refusal.TAKEN;
    const star = starOf(deputy);
    const isFit = star <= starOf(main) && star >= player.setting(MIN_STAR) && isWanted(main, place, deputy);
    return isFit ? 0 : Refusal.NOT_FOUND;
  };

  const gainsOf = (sign: number, place: number, deputy: Hero): string[] => {
    const stars = player.rowsWith('mydb_fujiangxingji_tbl', { '英雄标识|d': sign });
    const tiers = player.rowsWith('mydb_fujiangzhanli_tbl', { '英雄标识|d': sign });
    // Relies on rows in rising order of stars: with rows for 4, 6 and 8 a deputy of 7 stars gets
    // the row for 6. Below the first row there is no gain.
    const star = stars.findLast((row) => row['副将星级|d'] <= starOf(deputy));
    const power = player.powerOf(deputy.cardonlyid);
    const tier = tiers.find((row) => row['副将战力|d'] >= power) ?? tiers[0];
    return [star?.[columns[place]] ?? '', tier?.[columns[place]] ?? ''];
  };

  /** Taken back to fewer stars, or turned into another, a hero has no place for some of its own. */
  const leavingOf = (main: Hero) =>
    deputiesOf(main).filter(({ itemcount, itemid: place }) => {
      const deputy = player.heroes.get(Number(itemcount));
      if (!deputy || !isWanted(main, place, deputy)) return true;
      // Its own stars count: those that the crystal lends it come and go.
      const ownStar = player.row('mydb_cardobj_tbl', deputy.cardid)?.['星级|d'] ?? 0;
      // The hero must match both limits: with 6 stars it loses a deputy whose own stars are 7, and
      // also one in a place that needs 7.
      return starOf(main) < Math.max(ownStar, places[place]['需要星级|d']);
    });

  return {
    dress: ({ cardonlyid }) => {
      places.forEach((_, place) => {
        // Read again for each place, so that the list spread below holds the deputies saved for
        // the places before.
        const main = player.heroes.get(cardonlyid)!;
        const deputy = [...player.heroes.values()].find((hero) => !refusalOf(main, hero, place));
        if (deputy) save(main, [...deputiesOf(main), { itemid: place, itemcount: deputy.cardonlyid }]);
      });
    },
    login: tell,
    adds: (main) => {
      const deputies = deputiesOf(main).flatMap(({ itemcount, itemid: place }) => {
        const deputy = player.heroes.get(Number(itemcount));
        return deputy ? [{ deputy, place }] : [];
      });
      const sign = formOf(main)['英雄标识|d'];
      const skills = deputies.flatMap(({ deputy }) => {
        // A text such as "501_2" gives skill 501 at level 2. Empty text turns into id 0 and is
        // skipped.
        const [id, level] = formOf(deputy)['副将技能|s'].split('_').map(Number);
        return id ? [[id, level] as const] : [];
      });
      const attrs = deputies.flatMap(({ deputy, place }) => gainsOf(sign, place, deputy));
      // Empty texts are dropped before joining, or the result would have stray separators.
      return { attrs: attrs.filter(Boolean).join('|'), skills };
    },
    heroChanged: (hero) => {
      // What it grows by reaches the hero that it serves.
      const main = mainOf(hero.cardonlyid);
      if (main) player.strengthChanged(main.cardonlyid);
      const leaving = leavingOf(hero);
      // Without this check each change of a hero would store and send the seating again for
      // nothing.
      if (leaving.length)
        save(
          hero,
          deputiesOf(hero).filter((each) => !leaving.includes(each)),
        );
    },
    outgrown: (hero) => ({ deputies: leavingOf(hero).map(({ itemcount }) => Number(itemcount)) }),
    heroGone: (hero) => {
      const main = mainOf(hero.cardonlyid);
      // Covers both cases with one list: the other deputies of the hero it served, or all of its
      // own if it served nobody.
      const others = deputiesOf(main ?? hero).filter(({ itemcount }) => Number(itemcount) !== hero.cardonlyid);
      if (main) save(main, others);
      else if (others.length) save(hero, []);
    },
    '2.89': ({ gridindex, srconlyid, targetonlyid }) => {
      const [main, deputy] = [srconlyid, targetonlyid].map((id) => player.heroes.get(id));
      const thecode = refusalOf(main, deputy, gridindex);
      if (!thecode) {
        // Whoever sat in this place is left out, so a new deputy replaces the old one and a place
        // never holds two.
        const others = deputiesOf(main!).filter(({ itemid }) => itemid !== gridindex);
        save(main!, [...others, { itemid: gridindex, itemcount: targetonlyid }]);
      }
      player.send('2.90', { thecode });
    },
    '2.91': ({ cardonlyid, gridindex }) => {
      const main = player.heroes.get(cardonlyid);
      const others = deputiesOf(main ?? ({} as Hero)).filter(({ itemid }) => itemid !== gridindex);
      // An unchanged length means that nobody sat in that place. An unknown hero is turned away by
      // the same code.
      if (!main || others.length === deputiesOf(main).length) return player.send('2.92', { thecode: EMPTY });
      save(main, others);
      player.send('2.92', { thecode: 0 });
    },
  };
});
