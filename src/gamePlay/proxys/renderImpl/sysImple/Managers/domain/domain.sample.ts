/*
 * Serves one player's land: it answers message 31.59 and follows the login, the change of day, the
 * regular passes and the end of the role. One Territory holds the player's state; LandNews sends
 * it, while LandFights and LandYields work on the same object. A request is looked up among the
 * views, which answer with messages of their own, and among the deeds, which give a code. That
 * code goes back first, and fresh news follows a success.
 */
import { sample } from '#sample';
import { DomainOperType as Oper } from './DomainOperType';
import { LandFights } from './land/LandFights';
import { LandNews } from './land/LandNews';
import { LandYields } from './land/LandYields';
import { Territory } from './land/Territory';
import { pbTerritoryErrCode as Ret } from './pbTerritoryErrCode';

/** The earth's veins: an own territory, and cells that players take from each other. */
export default sample((player) => {
  const territory = new Territory(player);
  const news = new LandNews(player, territory);
  const fights = new LandFights(player, territory, news);
  const yields = new LandYields(player, territory, news);
  return {
    opensWith: 41, // 领地
    login: () => {
      // It stays registered while the player is offline, so it has to check that itself before it
      // sends.
      news.owners.set(player.id, () => player.isOnline && news.tell(true));
      news.tell(true);
      if (news.unread.has(player.id)) player.send('31.91', { playeronlyid: player.id });
    },
    newDay: () => {
      territory.tries.bells = 0;
      news.tell();
    },
    ends: () => {
      news.forget();
      for (const { cell } of territory.held) {
        // The cell is freed before the others hear of it, so whoever asks again at once finds it
        // empty.
        territory.lands.free(cell);
        news.tellOthers(cell);
      }
    },
    passes: () => {
      fights.receive();
      // When recover gives true, unlock is skipped here, but tell runs both again before it sends.
      if (territory.recover() || territory.unlock()) news.tell();
    },
    holds: (hero) => territory.busy.includes(hero) && 'land',
    '31.59': (asked) => {
      const { areatype, opttype } = asked;
      const views: Readonly<{ [type: number]: () => void }> = {
        [Oper.REQ_LIST]: () => {
          // Strangers move in before the list goes out, so it shows them already.
          fights.reclaim(areatype);
          news.lookAt(areatype);
        },
        [Oper.REQ_INFO]: () => news.lookInto(asked),
        [Oper.REQ_UI]: () => news.tell(),
        [Oper.REQ_CROSS]: () => news.tellOwn(),
        [Oper.REQ_RES]: () => news.tellRecords(),
      };
      const deeds: Readonly<{ [type: number]: () => number }> = {
        [Oper.REQ_UP]: () => yields.raise(),
        [Oper.REQ_RWD]: () => yields.collect(asked),
        [Oper.REQ_CHA]: () => fights.challenge(asked),
        [Oper.REQ_CANCEL]: () => yields.giveUp(asked),
        [Oper.REQ_ADD]: () => yields.protect(),
      };
      views[opttype]?.();
      const deed = deeds[opttype];
      if (!deed) return;
      const before = territory.held.length;
      const code = deed();
      player.result('31.59', code, { parm1: opttype });
      // A changed number of cells, such as one before and two after a won fight, sets the flag
      // that the cells have changed; a lost fight gives success without it.
      if (code === Ret.pbTerritoryErrCode_EC_SUCC) news.tell(territory.held.length !== before);
    },
  };
});
