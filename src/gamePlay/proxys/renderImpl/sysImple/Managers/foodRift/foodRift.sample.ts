/*
 * Answers the messages of the crawl for a sample player. Run, potions and finds are built in that
 * order, since each is handed to those after it, and the handlers pass requests on to them.
 */
import { rankBy, sample } from '#sample';
import { CRAWL_RANKING, MERCHANT } from './crawlRules';
import { RiftFinds } from './realm/RiftFinds';
import { RiftPotions } from './realm/RiftPotions';
import { RiftRun } from './realm/RiftRun';

/** The god realm, floor by floor. */
export default sample((player) => {
  const run = new RiftRun(player);
  const potions = new RiftPotions(player, run);
  const finds = new RiftFinds(player, run, potions);
  // Given as a function, so the best result is read when asked for, not fixed at the start.
  rankBy(player, CRAWL_RANKING, () => run.best);
  return {
    opensWith: 36, // 神域
    login: () => {
      run.line.tell();
      run.tell();
    },
    newDay: () => {
      // The peddler leaves only if begin reports a new round; on other days he stays.
      if (run.begin()) finds.peddler.leave();
    },
    passes: () => {
      // Tells the client only when the bag differs from the one last shown.
      if (run.bag !== run.shownBag) run.tell();
    },
    '9.26': (asked) => {
      const code = run.fight(asked);
      // A fight that returns 0 or nothing sends no answer from here.
      if (code) run.answer(code);
    },
    '9.27': ({ cardOnlyId }) => potions.heal(cardOnlyId),
    '9.28': ({ monsterId }) => potions.expel(monsterId),
    '9.29': () => potions.buyExpel(),
    '9.30': () => finds.callMerchant(),
    '9.31': (asked) => finds.look(asked),
    '9.33': () => run.ascend(),
    '9.35': ({ index }) => run.claim(index),
    '4.38': ({ nStype, nType }) => {
      // Other peddlers use the same messages, so their types are passed over.
      if (nType === MERCHANT && nStype === 1) finds.offer(1);
    },
    '4.39': ({ i64Id, nType }) => {
      if (nType === MERCHANT) finds.sell(Number(i64Id));
    },
  };
});
