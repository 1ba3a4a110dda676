/*
 * Plays the server's side of badges for the sample player: rows, places and growth are built once
 * per player and wired to the hooks and to three requests. Rows read the tables, places move
 * badges between heroes and the bag, and growth raises single badges through places. Each request
 * answers with the code that its method returns, 0 for done or a Refusal.
 */
import { oneOf, oneOfEach, sample } from '#sample';
import { BadgeGrowth } from './worn/BadgeGrowth';
import { BadgePlaces } from './worn/BadgePlaces';
import { BadgeRows } from './worn/BadgeRows';

const BOX = 140904;
/** Level that opens badges. */
const OPENS = 47;
/** What those have who begin beyond it. */
const FIRST = '140031_3|140032_1|140033_1|140034_1|140011_4|140901_40|140902_10|206070_20';

/** Heroes wear badges; these eat others for experience, and copies of themselves for stars. */
export default sample((player) => {
  const rows = new BadgeRows(player);
  const places = new BadgePlaces(player, rows);
  const growth = new BadgeGrowth(player, rows, places);
  const levels = player.table('mydb_wenzhang_tbl');
  // Dusty boxes hold a badge that can be worn.
  player.shared<Record<number, () => string>>('boxes', () => ({}))[BOX] = () => {
    // The table has a row per level, so without the Set a kind with many levels would be drawn
    // more often. Kinds whose 纹章类型 is 0 are left out.
    const kinds = new Set(levels.filter((row) => row['纹章类型|d']).map((row) => row['纹章id|d']));
    return `${oneOf([...kinds])}_1`;
  };
  return {
    opensWith: 196, // 纹章
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }, level) => {
      if (level >= OPENS) places.dress(cardonlyid);
    },
    login: () => places.tell(),
    hasPlaceFor: (item) => levels.some((row) => row['纹章id|d'] === item),
    keeps: (item, count) => places.make(item, count),
    // Each call takes off at most one badge, the first that lies in a shut place.
    heroChanged: (hero) => places.shut(hero),
    outgrown: (hero) => ({ items: oneOfEach(places.inShutPlaces(hero).map(({ baseId }) => baseId)) }),
    heroGone: (hero) => places.lay(places.wornBy(hero)),
    adds: (hero) => {
      const badges = places.wornBy(hero);
      return badges.length ? { attrs: rows.attrsOf(badges) } : {};
    },
    '3.218': ({ cardOnlyId, onlyId, parms }) =>
      player.result('3.218', growth.feed(onlyId, parms, player.heroes.get(cardOnlyId))),
    '3.219': ({ cardOnlyId, newOnlyId, oldOnlyId }) =>
      player.result('3.219', places.swap(player.heroes.get(cardOnlyId), oldOnlyId, newOnlyId)),
    '3.220': ({ cardOnlyId, onlyId, parms }) =>
      player.result('3.220', growth.awaken(onlyId, parms, player.heroes.get(cardOnlyId))),
  };
});
