/*
 * Answers requests for more hero places and for locks out of the state of one player. The steps
 * that can refuse come before those that change that state, so a refused request leaves places and
 * locks as they were.
 */
import { JADE, sample } from '#sample';
import { LockOper } from './LockOper';

/** Codes of "3.122". */
const LockRefusal = { NO_HERO: 1, FIGHTS: 2 } as const;
/** Codes of "3.37". */
const PlaceRefusal = { TOO_DEAR: 1, NO_MORE: 2 } as const;

/** Gives room for more heroes, and locks those that must not be used up. */
export default sample((player) => {
  const { lockedHeroes: locked } = player;

  return {
    login: () => player.send('3.123', { lockedids: [...locked] }),
    '3.36': () => {
      const { heroPlaces: places } = player;
      // Each row is for one purchase: with 2 bought, the row for the 3rd gives its price and its
      // places. Without such a row nothing is left to buy.
      const offer = player.table('mydb_yingxiongbeibao_tbl').find((row) => row['元宝开启次数|d'] === places.bought + 1);
      if (!offer) return player.send('3.37', { thecode: PlaceRefusal.NO_MORE });
      if (!player.pay(`${JADE}_${offer['元宝消耗|d']}`)) return player.send('3.37', { thecode: PlaceRefusal.TOO_DEAR });
      places.bought++;
      places.size += offer['开启格子|d'];
      player.send('3.37', { finalherobagsize: places.size, buyherobagcount: places.bought });
    },
    '3.122': ({ opttype, param1 }) => {
      if (!player.heroes.has(param1)) return player.result('3.122', LockRefusal.NO_HERO);
      if (opttype !== LockOper.LOCK && opttype !== LockOper.UNLOCK) return player.result('3.122', LockRefusal.FIGHTS);
      if (opttype === LockOper.LOCK) locked.add(param1);
      else locked.delete(param1);
      player.result('3.122', 0, { parm1: opttype, parm2: param1 });
    },
  };
});
