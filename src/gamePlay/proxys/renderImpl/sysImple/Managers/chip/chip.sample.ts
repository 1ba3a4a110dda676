import type { pbCollectionInfo_WX } from '#netData';
import type { Answers } from '#sample';
import { fullBagsOf, oneOf, oneOfEach, sample } from '#sample';
import { ChipOper } from './ChipOper';
import { Antiques, FREE } from './shelves/Antiques';
import { ChipBench } from './shelves/ChipBench';
import { Shelves } from './shelves/Shelves';

/** Global parameter: how many antiques a player may have. */
const CAPACITY = 570; // 古玩行囊的容量
/** Result of opening a find beyond that. */
const FULL = 27;
/** Result of filling a shelf that has the best already. */
const NOTHING_BETTER = 1;
/** Level that opens antiques. */
const OPENS = 56;
/** Functions, each with a level of its own. */
const SHELVES = 115;
const COLLECTIONS = 114;

/** What those have who begin beyond it: finds that they still have to look at, and some they know. */
const FIRST =
  '150003_4|150007_2|150010_3|150012_1|150600_2|150800_2|151000_2|151200_2|151420_2|151640_2|151850_3|152010_3|152210_2|152420_2|152000_4|150901_200|150902_60|150903_3|150904_30|150905_6';

/** Heroes stand antiques on their shelves, and keep some in a collection. */
export default sample((player): Answers => {
  const antiques = new Antiques(player);
  const shelves = new Shelves(player, antiques);
  const bench = new ChipBench(player, antiques, shelves);
  player.shared('antiques', () => new Map<string, object>()).set(`${player.id}`, antiques.offered);
  // Looking at a find tells what it is.
  const boxes = player.shared<Record<number, () => string>>('boxes', () => ({}));
  const fullBags = fullBagsOf(player, 'open');
  const most = player.setting(CAPACITY);
  for (const row of player.table('mydb_gudongshuxing_tbl')) {
    const find = row['古董ID|d'];
    if (antiques.smith.levelOf({ baseid: find, level: 0 })) continue;
    fullBags[find] = (count) => (antiques.all.size + count > most ? FULL : 0);
    boxes[find] = () => {
      const forms = antiques.smith.formsOf(row);
      return `${oneOf(forms)}_1`;
    };
  }
  return {
    opensWith: { '3.179': SHELVES, '3.183': SHELVES, '3.188': COLLECTIONS, '3.189': COLLECTIONS },
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: (hero, level) => {
      if (level >= OPENS && shelves.mayHold(hero)) shelves.arrangeFor(hero);
    },
    login: () => antiques.tell(),
    hasPlaceFor: (item) => !!antiques.smith.levelOf({ baseid: item, level: 0 }),
    keeps: (item, count) => bench.receive(item, count),
    // Taken back to fewer stars it has neither shelf nor collection.
    heroChanged: (hero) => {
      if (!shelves.mayHold(hero) && antiques.heldBy(hero.cardonlyid).length) shelves.empty(hero);
    },
    outgrown: (hero) =>
      shelves.mayHold(hero)
        ? undefined
        : { items: oneOfEach(antiques.heldBy(hero.cardonlyid).map(({ baseid }) => baseid)) },
    heroGone: (each) => shelves.empty(each),
    showsOf: ({ cardonlyid }) => ({
      collections: [
        ...shelves.shownBy(cardonlyid),
        ...shelves.storedBy(cardonlyid).filter(({ posx }) => shelves.isOpen(posx, cardonlyid)),
      ] as pbCollectionInfo_WX[],
    }),
    adds: (hero) => shelves.bonusFor(hero),
    '3.179': (asked) => {
      const items = asked.opttype === ChipOper.PREVIEW ? bench.returnsOf(asked) : [];
      player.result('3.179', bench.work(asked), { items });
    },
    '3.183': ({ cardonlyid }) => {
      const hero = player.heroes.get(cardonlyid);
      if (hero && shelves.mayHold(hero) && !shelves.arrangeFor(hero)) player.result('3.183', NOTHING_BETTER);
    },
    '3.188': (asked) => shelves.store(asked),
    '3.189': ({ cardonlyid, collectiononlyids }) =>
      antiques.change(
        shelves
          .storedBy(cardonlyid)
          .filter(({ onlyid }) => collectiononlyids.some((id) => `${id}` === `${onlyid}`))
          .map((each) => ({ ...each, ...FREE })),
      ),
  };
});
