import type { Int64, pbGrimoireInfo, stBaseItemInfo, stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { isOpenTo, numbers, once, sample } from '#sample';

const PLACES = 10;
const Operation = { LEVEL: 0, RESET: 1, WEAR: 2 } as const;
const Refusal = {
  NOT_FOUND: 1,
  CLOSED: 2,
  TWICE: 3,
  TOO_FEW: 5,
  HIGHEST: 6,
} as const;
const LEARNED = 2;
/** Level that opens them. */
const OPENS = 60;
/** What those have who begin beyond it. */
const FIRST = '637640_4|637642_1|637643_2|637644_2|637645_1|637646_2|637647_1';

/** Heroes read grimoires, one that leads and four that support it; these grow by copies of themselves. */
export default sample((player): Answers => {
  const bag = new Map<string, pbGrimoireInfo>();
  let lastId = 0;
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);
  const levels = player.table('mydb_modian_tbl');
  const kinds = new Set(levels.map((row) => row['魔典id|d']));
  const rowOf = (id: number, lev: number) => levels.find((row) => row['魔典id|d'] === id && row['魔典等级|d'] === lev);
  const wornBy = ({ cardonlyid }: stSingleCardInfo): pbGrimoireInfo[] =>
    [...bag.values()].filter((book) => book.cardonlyid === cardonlyid);

  const tell = (): void => player.send('3.166', { infos: [...bag.values()] });
  /** A hero carries what it reads, by place. */
  const update = (cardonlyid: number): void => {
    const hero = player.heroes.get(cardonlyid);
    if (!hero) return;
    const worn = wornBy(hero);
    const grimoires = places.map((_, pos): stBaseItemInfo => {
      const book = worn.find(({ cardpos }) => cardpos === pos);
      return { itemid: book?.id ?? 0, itemcount: book?.lev ?? 0 };
    });
    player.updateHero({ cardonlyid, grimoires });
    player.strengthChanged(cardonlyid);
  };
  const changed = (heroes: readonly number[]): void => {
    tell();
    for (const hero of new Set(heroes)) update(hero);
  };
  const giveBack = (items: string): void => {
    if (items) player.gain(items);
  };

  const raise = (book: pbGrimoireInfo, ids: readonly Int64[]): number => {
    const needed = rowOf(book.id, book.lev)?.['升级消耗本体|d'] ?? 0;
    if (!needed) return Refusal.HIGHEST;
    const copies = once(ids).flatMap((id) => bag.get(`${id}`) ?? []);
    const isRight = copies.every((copy) => copy.id === book.id && copy !== book && !copy.cardonlyid);
    if (!isRight || copies.length !== needed) return Refusal.TOO_FEW;
    for (const { onlyid } of copies) bag.delete(`${onlyid}`);
    book.lev++;
    // What they had read themselves isn't lost.
    for (const { id, lev } of copies) giveBack(rowOf(id, lev)?.['重置返还|s'] ?? '');
    return 0;
  };
  const reset = (book: pbGrimoireInfo): number => {
    const back = rowOf(book.id, book.lev)?.['重置返还|s'] ?? '';
    book.lev = 1;
    giveBack(back);
    return 0;
  };
  const wear = (book: pbGrimoireInfo, cardonlyid: number, cardpos: number): number => {
    const hero = player.heroes.get(cardonlyid);
    const place = places[cardpos];
    if (cardonlyid) {
      if (!hero || !place || !isOpenTo(player, hero, place)) return Refusal.CLOSED;
      if (rowOf(book.id, book.lev)?.['魔典类型|d'] !== place['pos|d']) return Refusal.CLOSED;
      const others = wornBy(hero).filter((other) => other !== book && other.cardpos !== cardpos);
      if (others.some(({ id }) => id === book.id)) return Refusal.TWICE;
      const old = wornBy(hero).find((other) => other.cardpos === cardpos);
      if (old) Object.assign(old, { cardonlyid: 0, cardpos: 0 });
    }
    Object.assign(book, { cardonlyid, cardpos: cardonlyid ? cardpos : 0 });
    return 0;
  };

  return {
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }) => {
      places.forEach((_, place) => {
        for (const book of bag.values()) if (!book.cardonlyid && !wear(book, cardonlyid, place)) return;
      });
      update(cardonlyid);
    },
    login: tell,
    hasPlaceFor: (id) => kinds.has(id),
    keeps: (id, count) => {
      for (let i = 0; i < Math.min(count, 999); i++) {
        const onlyid = `${++lastId}`;
        bag.set(onlyid, { onlyid, id, lev: 1, cardonlyid: 0, cardpos: 0 });
      }
      tell();
    },
    heroChanged: (hero) => {
      // Taken back to fewer stars or levels it has fewer places.
      const shut = wornBy(hero).filter(({ cardpos }) => !isOpenTo(player, hero, places[cardpos]));
      for (const book of shut) Object.assign(book, { cardonlyid: 0, cardpos: 0 });
      if (shut.length) changed([hero.cardonlyid]);
    },
    heroGone: (hero) => {
      const books = wornBy(hero);
      for (const book of books) Object.assign(book, { cardonlyid: 0, cardpos: 0 });
      if (books.length) tell();
    },
    adds: (hero) => {
      const rows = wornBy(hero).flatMap(({ id, lev }) => rowOf(id, lev) ?? []);
      const isWhole = rows.length === places.length;
      const skills = rows.flatMap((row) => [
        ...(row['魔典等级|d'] >= LEARNED ? numbers(row['强化技能|s']) : []),
        ...(isWhole ? numbers(row['搭配技能|s']) : []),
      ]);
      return { attrs: rows.map((row) => row['属性|s']).join('|'), skills: skills as [number, number][] };
    },
    '3.167': ({ cardonlyid, cardpos, costonlyids, onlyid, operate }) => {
      const book = bag.get(`${onlyid}`);
      const before = book?.cardonlyid ?? 0;
      const act = {
        [Operation.LEVEL]: raise,
        [Operation.RESET]: reset,
        [Operation.WEAR]: (each: pbGrimoireInfo) => wear(each, cardonlyid, cardpos),
      }[operate];
      const ret = book && act ? act(book, costonlyids) : Refusal.NOT_FOUND;
      if (!ret && book) changed([before, book.cardonlyid].filter(Boolean));
      player.send('3.167', { operate, onlyid, cardonlyid, cardpos, ret, costonlyids: [] });
    },
  };
});
