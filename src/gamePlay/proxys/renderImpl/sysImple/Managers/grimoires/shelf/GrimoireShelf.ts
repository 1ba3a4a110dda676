/*
 * Keeps one player's grimoires in memory and judges what may be done with them. The owner and
 * place are noted on the book itself, so what a hero reads is found by searching all books.
 * `raise`, `reset` and `give` alter books without reporting it; after a success the caller has to
 * call `changed`, which sends the shelf and updates the heroes concerned. A `cardpos` is an index
 * into `_places`, counted from 0.
 */
import type { Int64, pbGrimoireInfo, stBaseItemInfo, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { isOpenTo, numbers, once } from '#sample';

/** The family of places for grimoires. */
const PLACES = 10;
/** Codes of "3.167". */
export const GrimoireRefusal = {
  NOT_FOUND: 1,
  CLOSED: 2,
  TWICE: 3,
  TOO_FEW: 5,
  HIGHEST: 6,
} as const;
/** The level from which a grimoire brings its own skill. */
const LEARNED = 2;
/** Counts may come from a request. */
const MOST_AT_ONCE = 999;

/** A player's grimoires, on the shelf or with heroes. What changes one returns the code of a refusal, or 0. */
export class GrimoireShelf {
  private readonly _places = this._player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);
  private readonly _levels = this._player.table('mydb_modian_tbl');
  private readonly _kinds = new Set(this._levels.map((row) => row['魔典id|d']));
  private readonly _books = new Map<string, pbGrimoireInfo>();
  /**
   * Only counts up, so the id of a book that was used up is not given out again.
   */
  private _lastId = 0;

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('3.166', { infos: [...this._books.values()] });
  }

  isKind(id: number): boolean {
    return this._kinds.has(id);
  }

  find(id: Int64): pbGrimoireInfo | undefined {
    // The keys are strings; an id of another type would find nothing unless turned into one.
    return this._books.get(`${id}`);
  }

  add(id: number, count: number): void {
    // A count of 5000 adds 999 books; one of 0 adds none, though the list is still sent.
    for (let i = 0; i < Math.min(count, MOST_AT_ONCE); i++) {
      const onlyid = `${++this._lastId}`;
      this._books.set(onlyid, { onlyid, id, lev: 1, cardonlyid: 0, cardpos: 0 });
    }
    this.tell();
  }

  /** What a hero has of those that it reads. */
  bonusOf(hero: stSingleCardInfo) {
    const rows = this._readBy(hero).flatMap((book) => this._rowOf(book) ?? []);
    // With five places, four books bring their attributes and their own skills, but the joint
    // skills wait for the fifth.
    const isWhole = rows.length === this._places.length;
    const skills = rows.flatMap((row) => [
      ...(row['魔典等级|d'] >= LEARNED ? numbers(row['强化技能|s']) : []),
      ...(isWhole ? numbers(row['搭配技能|s']) : []),
    ]);
    return { attrs: rows.map((row) => row['属性|s']).join('|'), skills: skills as [number, number][] };
  }

  raise(book: pbGrimoireInfo, ids: readonly Int64[]): number {
    // A level without a row and one with a cost of 0 are treated alike, as the last.
    const needed = this._rowOf(book)?.['升级消耗本体|d'] ?? 0;
    if (!needed) return GrimoireRefusal.HIGHEST;
    // Unknown ids drop out here: one known and one unknown leave one copy, which is refused where
    // 2 are needed.
    const copies = once(ids).flatMap((id) => this.find(id) ?? []);
    // A book can't pay for itself, and copies that a hero reads are spared.
    const isRight = copies.every((copy) => copy.id === book.id && copy !== book && !copy.cardonlyid);
    if (!isRight || copies.length !== needed) return GrimoireRefusal.TOO_FEW;
    // Nothing is changed before this line, so a refusal costs nothing. The removed books live on
    // in `copies`, from which the refund below is worked out.
    for (const { onlyid } of copies) this._books.delete(`${onlyid}`);
    book.lev++;
    // What they had read themselves isn't lost.
    const paid = copies.map((copy) => this._paidFor(copy)).filter(Boolean);
    if (paid.length) this._player.award(paid.join('|'));
    return 0;
  }

  reset(book: pbGrimoireInfo): number {
    // The refund depends on the level, so it is read from a copy made before `lev` goes back to 1.
    const before = { ...book };
    book.lev = 1;
    this._player.gain(this._paidFor(before));
    return 0;
  }

  /** Gives it to a hero, or puts it back with 0. */
  give(book: pbGrimoireInfo, cardonlyid: number, place: number): number {
    if (!cardonlyid) {
      putBack(book);
      return 0;
    }
    const hero = this._player.heroes.get(cardonlyid);
    // A place outside the list yields no row and is refused like a shut one.
    const row = this._places[place];
    if (!hero || !row || !isOpenTo(this._player, hero, row)) return GrimoireRefusal.CLOSED;
    if (this._rowOf(book)?.['魔典类型|d'] !== row['pos|d']) return GrimoireRefusal.CLOSED;
    // The book itself is left out; otherwise moving it from place 1 to 2 would be refused as its
    // own twin.
    const others = this._readBy(hero).filter((other) => other !== book);
    // A twin in the very place that is being filled is no hindrance, since it is put back next.
    if (others.some(({ cardpos, id }) => cardpos !== place && id === book.id)) return GrimoireRefusal.TWICE;
    const old = others.find(({ cardpos }) => cardpos === place);
    if (old) putBack(old);
    Object.assign(book, { cardonlyid, cardpos: place });
    return 0;
  }

  /** Gives a hero what lies there and fits. */
  dress({ cardonlyid }: stSingleCardInfo): void {
    // For each place the free books are tried in the order they came until `give` accepts one.
    // Books with other heroes are passed over, so nobody loses one.
    for (const place of this._places.keys())
      for (const book of this._books.values()) if (!book.cardonlyid && this.give(book, cardonlyid, place) === 0) break;
    this._update(cardonlyid);
  }

  inShutPlaces(hero: stSingleCardInfo): readonly pbGrimoireInfo[] {
    return this._readBy(hero).filter(({ cardpos }) => !isOpenTo(this._player, hero, this._places[cardpos]));
  }

  /** Taken back to fewer stars or levels a hero has fewer places. */
  closePlaces(hero: stSingleCardInfo): void {
    const shut = this.inShutPlaces(hero);
    for (const book of shut) putBack(book);
    // A change of the hero that shuts no filled place sends nothing.
    if (shut.length) this.changed([hero.cardonlyid]);
  }

  takeFrom(hero: stSingleCardInfo): void {
    const books = this._readBy(hero);
    for (const book of books) putBack(book);
    if (books.length) this.tell();
  }

  changed(heroes: readonly number[]): void {
    this.tell();
    // A book moved within one hero names it twice; the set turns [7, 7] into a single update.
    for (const hero of new Set(heroes)) this._update(hero);
  }

  private _rowOf({ id, lev }: pbGrimoireInfo) {
    return this._levels.find((row) => row['魔典id|d'] === id && row['魔典等级|d'] === lev);
  }

  private _readBy({ cardonlyid }: stSingleCardInfo): pbGrimoireInfo[] {
    return [...this._books.values()].filter((book) => book.cardonlyid === cardonlyid);
  }

  /** All that its levels have cost. */
  private _paidFor(book: pbGrimoireInfo): string {
    // One row is enough, as it holds the refund for its whole level rather than for the last step.
    return this._rowOf(book)?.['重置返还|s'] ?? '';
  }

  /** A hero carries what it reads, by place. */
  private _update(cardonlyid: number): void {
    const hero = this._player.heroes.get(cardonlyid);
    if (!hero) return;
    const read = this._readBy(hero);
    // Empty places are kept as itemid 0, so that the index in the list stays the place.
    // `itemcount` carries the level: a book of level 3 gives 3.
    const grimoires = this._places.map((_, place): stBaseItemInfo => {
      const book = read.find(({ cardpos }) => cardpos === place);
      return { itemid: book?.id ?? 0, itemcount: book?.lev ?? 0 };
    });
    this._player.updateHero({ cardonlyid, grimoires });
    this._player.strengthChanged(cardonlyid);
  }
}

/**
 * The owner 0 is what marks a book as free; `cardpos` 0 alone would also be the leading place.
 */
const putBack = (book: pbGrimoireInfo): void => {
  Object.assign(book, { cardonlyid: 0, cardpos: 0 });
};
