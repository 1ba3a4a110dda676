import { event, sample } from '#sample';

const LIMIT = 2;
/** Events that tell their count by themselves. */
const UPGRADES = [81, 82, 100, 133];
const TERRITORY = 74;
/** The collection of heroes, in the windows that have one. */
const COLLECTION = 123;
const COLLECTIONS = [2, 4];

/** Counts upgrades, each new star that a hero gets, and the heroes who come. */
export default sample((player) => {
  const events = UPGRADES.map((subType) => event(player, LIMIT, subType));
  const territory = event(player, LIMIT, TERRITORY);
  const collections = COLLECTIONS.map((type) => {
    const met = new Set<number>();
    return { run: event(player, type, COLLECTION, { over: () => met.clear() }), deed: `heroKind${type}`, met };
  });
  /** Each counts once in each. */
  const meet = (cardid: number): void => {
    const who = player.row('mydb_cardobj_tbl', cardid)?.['英雄标识|d'];
    if (!who) return;
    for (const { deed, met, run } of collections) {
      if (!run.id || met.has(who)) continue;
      met.add(who);
      player.did(deed);
    }
  };
  const stars = new Map<number, number>();
  const starOf = (cardid: number) => player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  for (const { cardid, cardonlyid } of player.heroes.values()) stars.set(cardonlyid, starOf(cardid));
  const tell = () => {
    const running = events.filter(({ id }) => id);
    const infos = running.map((each) => ({ mainid: each.id, times: each.countOf(each.items.at(-1)!), isopen: true }));
    player.send('28.106', { infos });
    const [last] = territory.items.slice(-1);
    if (last) player.send('28.97', { times: territory.countOf(last), isopen: true });
  };
  return {
    login: tell,
    newDay: tell,
    did: (what) => {
      if ([...events, territory].some(({ items }) => items[0]?.['关键字4描述|s'] === what)) tell();
    },
    heroChanged: ({ cardid, cardonlyid }) => {
      const before = stars.get(cardonlyid);
      const star = starOf(cardid);
      // One that has fallen back has had those stars.
      stars.set(cardonlyid, Math.max(star, before ?? 0));
      // Those that come in have had theirs.
      if (before === undefined) {
        meet(cardid);
        return;
      }
      for (let next = before + 1; next <= star; next++) {
        player.did('heroStar');
        player.did(`star${next}`);
      }
    },
  };
});
