/*
 * Answers the requests about inscriptions with one bag, its pages and a bench for each player.
 * Pages and bench share that bag, so it is built first. Their methods give back a code, and only a
 * refusal is sent from here, since a change that succeeds sends its own update.
 */
import { sample } from '#sample';
import { InscriptionBag } from './bag/InscriptionBag';
import { InscriptionBench } from './bag/InscriptionBench';
import { InscriptionPages } from './bag/InscriptionPages';

/**
 * The 60 cover this part of the cost of six first upgrades, at 10 each.
 */
const FIRST = '206015_60|619900_4';

/** Heroes wear pages of inscriptions. */
export default sample((player) => {
  const bag = new InscriptionBag(player);
  const pages = new InscriptionPages(player, bag);
  const bench = new InscriptionBench(player, bag, pages);
  /** Only refusals are answered: else the change itself is told. */
  const answer = (code: number): void => {
    if (code) player.result('3.167', code);
  };
  return {
    begin: () => player.gain(FIRST),
    login: () => bench.tell(),
    adds: (hero) => pages.bonusOf(hero),
    // Items that are kinds of inscriptions go through keeps() into the bag, where each piece gets
    // an id of its own.
    hasPlaceFor: (item) => bag.isKind(item),
    keeps: (item, count) => {
      bag.add(item, count);
      bench.tell();
    },
    showsOf: (hero) => {
      const mingwenpage = pages.shownOf(hero);
      return mingwenpage ? { mingwenpage } : {};
    },
    '3.162': ({ pageVal, szName }) => answer(pages.rename(pageVal, szName)),
    '3.163': ({ cellindex, onlyId, pageVal }) => answer(pages.put(pageVal, cellindex, onlyId)),
    '3.164': ({ onlyId }) => answer(bench.raise(onlyId)),
    '3.165': ({ onlyIds }) => answer(bench.resolve(onlyIds)),
    '3.166': ({ cardonlyid, pageVal }) => answer(pages.wear(cardonlyid, pageVal)),
    '3.170': ({ pageVal }) => answer(pages.clear(pageVal)),
    '3.186': ({ cellindex, pageVal }) => answer(pages.unlock(pageVal, cellindex)),
  };
});
