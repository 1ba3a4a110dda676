/*
 * Answers a player's grimoire requests in the sample. The hooks hand over to one GrimoireShelf per
 * player, which holds the books and their rules; choosing the operation of "3.167" and replying to
 * it happen here.
 */
import type { Answers } from '#sample';
import { oneOfEach, sample } from '#sample';
import { GrimoireRefusal, GrimoireShelf } from './shelf/GrimoireShelf';

const Operation = { LEVEL: 0, RESET: 1, WEAR: 2 } as const;
/** Level that opens them. */
const OPENS = 60;
/** What those have who begin beyond it. */
const FIRST = '637640_4|637642_1|637643_2|637644_2|637645_1|637646_2|637647_1';

/** Heroes read grimoires, one that leads and four that support it; these grow by copies of themselves. */
export default sample((player): Answers => {
  const shelf = new GrimoireShelf(player);
  return {
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: (hero) => shelf.dress(hero),
    login: () => shelf.tell(),
    hasPlaceFor: (id) => shelf.isKind(id),
    keeps: (id, count) => shelf.add(id, count),
    heroChanged: (hero) => shelf.closePlaces(hero),
    outgrown: (hero) => ({ items: oneOfEach(shelf.inShutPlaces(hero).map(({ id }) => id)) }),
    heroGone: (hero) => shelf.takeFrom(hero),
    adds: (hero) => shelf.bonusOf(hero),
    '3.167': ({ cardonlyid, cardpos, costonlyids, onlyid, operate }) => {
      const book = shelf.find(onlyid);
      // Read before the operation, which may overwrite the owner: the hero that loses the book
      // needs an update too.
      const before = book?.cardonlyid ?? 0;
      // Also the answer for an unknown `operate`.
      let ret: number = GrimoireRefusal.NOT_FOUND;
      if (book && operate === Operation.LEVEL) ret = shelf.raise(book, costonlyids);
      else if (book && operate === Operation.RESET) ret = shelf.reset(book);
      else if (book && operate === Operation.WEAR) ret = shelf.give(book, cardonlyid, cardpos);
      // A book going from hero 7 to hero 9 updates both; one from the shelf has 0 as its former
      // owner, which is filtered out.
      if (!ret && book) shelf.changed([before, book.cardonlyid].filter(Boolean));
      player.send('3.167', { operate, onlyid, cardonlyid, cardpos, ret, costonlyids: [] });
    },
  };
});
