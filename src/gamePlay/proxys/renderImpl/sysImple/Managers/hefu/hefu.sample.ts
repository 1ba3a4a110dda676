import { dayOf, event, fenOf, sample } from '#sample';
import { HefuPart } from './HefuPart';

const HE_FU = 3;
/** Fen in a yuan. */
const YUAN = 100;

/** What is celebrated when servers become one: the tables say what counts for it. */
export default sample((player) => {
  /** Yuan by the days of the event, which have a gift each. What nobody claims comes by mail in the end. */
  const paid = new Map<number, number>();
  const target = event(player, HE_FU, HefuPart.TARGET);
  const tasks = event(player, HE_FU, HefuPart.TASKS);
  const giveBack = event(player, HE_FU, HefuPart.GIVE_BACK, {
    count: (item) => paid.get(item['子条目|d']) ?? 0,
    over: () => paid.clear(),
  });
  const tell = (): void => {
    if (giveBack.id) player.send('28.104', { rmbnum: paid.get(giveBack.day) ?? 0, day: giveBack.day });
    const counts = new Map(tasks.items.map((item) => [item['类型|d'], tasks.countOf(item)]));
    player.send('28.105', { infos: [...counts].map(([type, value]) => ({ type, value })), ver: 1 });
  };
  return {
    login: tell,
    newDay: tell,
    did: (what, count) => {
      if (target.items[0]?.['关键字4描述|s'] === what) player.send('28.101', { points: count });
      if (tasks.items.some((item) => item['关键字4描述|s'] === what)) tell();
    },
    lacks: () =>
      giveBack.items
        .filter((item) => giveBack.isEnding && item['子条目|d'] === giveBack.day - 1)
        .map((item) => ({
          fen: (item['关键字1|d'] - giveBack.countOf(item)) * YUAN,
          items: item['奖励物品（战）|s'],
        })),
    paid: (recharge, _, ordered) => {
      const yuan = fenOf(player, recharge) / YUAN;
      const day = giveBack.day - player.today + dayOf(ordered);
      paid.set(day, (paid.get(day) ?? 0) + yuan);
      tell();
      // Its gift may be reached now.
      player.did('hefuPaid');
    },
  };
});
