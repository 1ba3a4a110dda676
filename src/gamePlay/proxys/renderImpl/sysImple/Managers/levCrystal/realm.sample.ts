/*
 * Connects a player to the realm resonance: one RealmCamps holds the state, and the hooks for
 * login, changed heroes and lost heroes pass straight into it. A "28.185" request picks its
 * handler by type, and the camps are sent before the result, so the new state is there when the
 * result arrives.
 */
import { sample } from '#sample';
import { RealmAsk } from './RealmAsk';
import { RealmCamps } from './resonance/RealmCamps';
import { RealmRefusal } from './resonance/RealmRefusal';

/** The realm resonance: each camp's consecrated hero lends its level and its star to others. */
export default sample((player) => {
  const camps = new RealmCamps(player);
  const answers: Readonly<Record<number, (first: number, second: number) => number>> = {
    [RealmAsk.CONSECRATE]: (id) => camps.consecrate(id),
    [RealmAsk.CLEAR]: (camp) => camps.clear(camp),
    [RealmAsk.UNLOCK]: (camp) => camps.unlock(camp),
    [RealmAsk.PUT]: (id, place) => camps.put(id, place),
    [RealmAsk.TAKE]: (id) => camps.take(id),
    [RealmAsk.COOL]: (camp, place) => camps.cool(camp, place),
  };
  return {
    opensWith: 141, // 功法共鸣
    login: () => camps.tell(),
    heroChanged: (hero) => camps.follow(hero),
    heroGone: ({ cardonlyid }) => camps.release(cardonlyid),
    lifts: (hero) => camps.lift(hero),
    '28.185': ({ params, type }) => {
      // A missing first parameter becomes -1, which is no camp's index, so the handlers that take
      // a camp refuse it; an unknown type is answered with CLOSED.
      const [first = -1, second = 0] = params;
      const result = answers[type]?.(first, second) ?? RealmRefusal.CLOSED;
      camps.tell();
      player.send('28.185', { type, params, result });
    },
  };
});
