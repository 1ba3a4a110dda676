/*
 * Plays the server's part for the skills of heroes. The messages 3.97, 3.98 and 3.99 lead to
 * learn, forget and raise, whose result goes back as thecode. A hero's skills lie in juexue, one
 * entry for each place, with the skill in itemid and its level in itemcount; zeros mean an empty
 * place. Whatever these three and dress change is written by put, while returns and outgrown only
 * hand back the items and the new juexue.
 */
import type { stSingleCardInfo } from '#netData';
import { isOpenTo, Peak, sample } from '#sample';

/** Codes of success. */
const Ret = { LEARNED: 6, RESET: 4 } as const;
/**
 * The value of 类型 that picks the rows of mydb_opengrids_tbl that are places for skills.
 */
const SLOTS = 2;
/** Skills of those who begin at a higher level are a step higher for each of these. */
const LEVELS_A_STEP = 60;
/** The highest that they begin with. */
const TOP = 5;

/** Heroes learn skills, raise them and forget them again; each has a few places that open with its stars. */
export default sample((player) => {
  const levelOf = (skill: number, level: number) =>
    player.rowWith('mydb_juexue_tbl', { '技能ID|d': skill, '技能等级|d': level });
  const kinds = new Set(player.table('mydb_juexue_tbl').map((row) => row['技能ID|d']));
  const attrsOf = (skill: number, level: unknown): string =>
    player.rowWith('mydb_skillinfo_tbl', { 'id|d': skill, 'level|d': Number(level) })?.['attrs|s'] ?? '';
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === SLOTS);
  const known = ({ juexue }: stSingleCardInfo, pos: number) => juexue?.[pos] ?? { itemid: 0, itemcount: 0 };
  const put = (hero: stSingleCardInfo, pos: number, itemid: number, itemcount: number): void => {
    // The array is rebuilt with an entry for each place, so a hero without juexue gets zeros
    // around the one that is set.
    const juexue = places.map((_, i) => (i === pos ? { itemid, itemcount } : known(hero, i)));
    player.updateHero({ cardonlyid: hero.cardonlyid, juexue });
    player.strengthChanged(hero.cardonlyid);
  };
  // Adds up the levels of all skills of all heroes: levels 3 and 2 make 5.
  const learned = new Peak(() => {
    const skills = [...player.heroes.values()].flatMap(({ juexue = [] }) => juexue);
    return skills.reduce((sum, { itemcount }) => sum + Number(itemcount), 0);
  });
  /** What each hero has ever learned: to forget it and learn it again is nothing new. */
  const lessons = new Set<string>();
  const grow = (hero: stSingleCardInfo, pos: number, skill: number, level: number): void => {
    // Takes in what the heroes already have, such as levels given by dress, so that the second
    // call answers for this step alone.
    learned.rise();
    put(hero, pos, skill, level);
    player.did('skillUp');
    if (learned.rise()) player.did('skillScore');
  };
  const learn = (hero: stSingleCardInfo | undefined, pos: number, skill: number): number => {
    const row = levelOf(skill, 1);
    if (!hero || !row) return 1;
    if (!places[pos]) return 3;
    if (!isOpenTo(player, hero, places[pos])) return 5;
    // What was learned there is given back first, or it would be lost.
    if (known(hero, pos).itemid || hero.juexue?.some(({ itemid }) => itemid === skill)) return 4;
    // Paying is the last check, so a request that is refused costs nothing.
    if (!player.pay(row['升级消耗道具|s'])) return 2;
    grow(hero, pos, skill, 1);
    const lesson = `${hero.cardonlyid}_${skill}`;
    if (!lessons.has(lesson)) player.did('skillLearn');
    lessons.add(lesson);
    return Ret.LEARNED;
  };
  const raise = (hero: stSingleCardInfo | undefined, pos: number): number => {
    if (!hero) return 1;
    const { itemcount, itemid } = known(hero, pos);
    // On the last level there is no row for the next one, which ends in 3 before anything is paid.
    const next = levelOf(itemid, Number(itemcount) + 1);
    if (!next) return 3;
    if (!player.pay(next['升级消耗道具|s'])) return 2;
    grow(hero, pos, itemid, Number(itemcount) + 1);
    return 0;
  };
  const forget = (hero: stSingleCardInfo | undefined, pos: number): number => {
    if (!hero) return 1;
    const { itemcount, itemid } = known(hero, pos);
    const row = levelOf(itemid, Number(itemcount));
    if (!row) return 3;
    if (!player.pay(row['重置消耗资源|s'])) return 2;
    player.gain(row['重置返还道具|s']);
    // The sum is taken before the levels go, so that learning up to the same sum again isn't a new
    // peak.
    learned.rise();
    put(hero, pos, 0, 0);
    return Ret.RESET;
  };
  return {
    dress: ({ cardonlyid }, level) => {
      places.forEach((place, pos) => {
        // Read anew for each place, so that the skill just put into the one before isn't chosen
        // twice.
        const hero = player.heroes.get(cardonlyid)!;
        const known = hero.juexue?.map(({ itemid }) => itemid) ?? [];
        const free = [...kinds].filter((skill) => !known.includes(skill));
        // The hero's number spreads the choice: 12 with 5 free skills takes index 2. Level 130
        // begins with ceil(130 / 60) = 3, and levels above 240 with 5.
        if (isOpenTo(player, hero, place))
          put(hero, pos, free[cardonlyid % free.length], Math.min(TOP, Math.ceil(level / LEVELS_A_STEP)));
      });
    },
    adds: ({ juexue = [] }) => ({ attrs: juexue.map(({ itemcount, itemid }) => attrsOf(itemid, itemcount)).join('|') }),
    returns: ({ juexue = [] }) => {
      // A place without a row, such as an empty one, adds nothing; when no row is left the hero
      // stays as it is.
      const rows = juexue.flatMap(({ itemcount, itemid }) => levelOf(itemid, Number(itemcount)) ?? []);
      return rows.length ? { items: rows.map((row) => row['回退返还|s']).join('|'), hero: { juexue: [] } } : undefined;
    },
    outgrown: (hero) => {
      const shut = (hero.juexue ?? []).filter(({ itemid }, pos) => itemid && !isOpenTo(player, hero, places[pos]));
      const rows = shut.flatMap(({ itemcount, itemid }) => levelOf(itemid, Number(itemcount)) ?? []);
      // Shut places are set to zeros and not removed, because the index in juexue is the place and
      // the other skills must keep theirs.
      const juexue = hero.juexue?.map((skill) => (shut.includes(skill) ? { itemid: 0, itemcount: 0 } : skill));
      return shut.length ? { items: rows.map((row) => row['回退返还|s']).join('|'), hero: { juexue } } : undefined;
    },
    '3.97': ({ cardonlyid, itemid, pos }) =>
      player.send('3.97', { cardonlyid, pos, thecode: learn(player.heroes.get(cardonlyid), pos, itemid) }),
    '3.98': ({ cardonlyid, pos }) =>
      player.send('3.98', { cardonlyid, pos, thecode: forget(player.heroes.get(cardonlyid), pos) }),
    '3.99': ({ cardonlyid, pos }) =>
      player.send('3.99', { cardonlyid, pos, thecode: raise(player.heroes.get(cardonlyid), pos) }),
  };
});
