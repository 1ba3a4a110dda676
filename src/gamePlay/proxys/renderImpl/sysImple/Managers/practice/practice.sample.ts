/*
 * Answers the tower requests of a sample player. The books keep records and top floors, the climb
 * handles battles, sweeps, purchases and claims, and each "16.24" goes to one of them by its
 * querytype. The books are made first because the climb works on them.
 */
import { isUnlocked, rankBy, sample } from '#sample';
import { TowerAsk } from './TowerAsk';
import { TowerBooks } from './tower/TowerBooks';
import { TowerClimb } from './tower/TowerClimb';

const FUNCTION = 14;
/** Among all rankings of the server. */
const RANKING = 4;

/** Battles for floor after floor, and sweeps of those that are done. */
export default sample((player) => {
  const books = new TowerBooks(player);
  const climb = new TowerClimb(player, books);
  rankBy(player, RANKING, () => books.top, { worthOf: (person) => books.floorOf(person) });
  return {
    opensWith: FUNCTION,
    begin: () => books.beginLater(),
    login: () => {
      books.tellOwn();
      climb.sync();
    },
    newDay: () => climb.sync(),
    ends: () => books.leave(),
    '16.24': ({ parm1, querytype }) => {
      // As long as the function is locked, a request of whatever querytype is answered with a sync
      // alone.
      if (!isUnlocked(player, FUNCTION)) climb.sync();
      else if (querytype === TowerAsk.CHALLENGE) {
        // Only a code other than 0 is sent back as a result here.
        const code = climb.challenge(parm1);
        if (code) player.result('16.27', code);
      } else if (querytype === TowerAsk.SWEEP) player.send('16.34', climb.sweep(parm1));
      else if (querytype === TowerAsk.BUY) climb.buy();
      else if (querytype === TowerAsk.TARGET) player.send('16.35', climb.claim(parm1));
      else if (querytype === TowerAsk.RECORDS) books.tellRecords(parm1);
      else climb.sync();
    },
  };
});
