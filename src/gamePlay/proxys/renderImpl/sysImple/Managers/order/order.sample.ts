/*
 * Answers the board's requests for one player, whose errands, refreshes and runners share a single
 * `Errands`. Handlers work on that state first, then send the whole board and the result. A code
 * of 0 means success, and for most requests only then is the board sent again.
 */
import { once, sample } from '#sample';
import { Errands } from './errands/Errands';
import { Refreshes } from './errands/Refreshes';
import { Runners, Sending } from './errands/Runners';
import { Refresh } from './orderRules';

/** Deals errands, and pays for those that are run. */
export default sample((player) => {
  const errands = new Errands(player);
  const refreshes = new Refreshes(player, errands);
  const runners = new Runners(player, errands);
  const tell = (): void => player.send('9.14', { refreshtimes: refreshes.used, infos: errands.infos });
  return {
    opensWith: 51, // 跑商订单
    needs: { '9.47': 113 }, // 订单托管
    login: () => {
      // Only an empty board is dealt, so logging in again doesn't replace what is there.
      if (errands.isEmpty) errands.deal(Refresh.FREE);
      tell();
    },
    newDay: () => {
      refreshes.used = 0;
      errands.startDay();
      tell();
    },
    passes: () => {
      if (errands.grow()) tell();
    },
    '9.15': ({ rType }) => {
      // An unknown kind gets no answer, and never reaches the payment.
      if (!Object.values<number>(Refresh).includes(rType)) return;
      const code = refreshes.refresh(rType);
      if (!code) tell();
      player.result('9.15', code);
    },
    '9.16': ({ cardonlyids, nID }) => {
      const code = runners.send(nID, once(cardonlyids));
      if (!code) tell();
      player.result('9.16', code);
    },
    '9.17': ({ nIDs }) => {
      const items = runners.finish(nIDs);
      if (!items) return player.result('9.17', Sending.GONE);
      tell();
      player.result('9.17', Sending.DONE, { items });
    },
    '9.18': ({ nID }) => {
      const code = runners.hurry(nID);
      if (!code) tell();
      player.result('9.18', code);
    },
    '9.47': ({ rare, useyb }) => {
      player.send('9.47', { rare, useyb, errcode: refreshes.search(rare, useyb) });
      // Sent whatever the code is, because a search that fails may have dealt the board several
      // times before.
      tell();
    },
  };
});
