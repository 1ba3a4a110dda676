/*
 * Plays the server's part for skins. Three maps hold a player's state: what is owned and until
 * when, the levels, and what each hero wears. Requests check first, then pay, then change the
 * maps. On success the whole state goes out as 2.62 before the answer itself, so the client
 * already knows it when the answer comes. Owned skins and levels add to strength, while the worn
 * one only sets the look. Time runs out through expire, on a new day and whenever time passes.
 */
import type { stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { Mastery, sample, wardrobeOf } from '#sample';

/** Of each request. */
const Act = { NOT_FOUND: 1, OWNED: 2, TOO_FEW: 3 } as const;
const Wear = { NOT_FOUND: 1, NOT_OWNED: 2, UNFIT: 3 } as const;
const TakeOff = { NO_HERO: 1, BARE: 2 } as const;
const Up = { NOT_OWNED: 1, TOO_FEW: 2, TOP: 3 } as const;
/** Level that opens skins. */
const OPENS = 30;
/** What those have who begin beyond it: one to put on, and cloth to raise it. */
const FIRST = '637806_1|637808_1|206008_60';
/** What the wardrobe counts for its event: a new skin. */
const NEW_SKIN = 300;
/** A step of one. */
const RAISED = 60;
/** Points for which the event asks at most. */
const MOST_ASKED = 5000;
const asItems = (map: ReadonlyMap<number, number>) => Array.from(map, ([itemid, itemcount]) => ({ itemid, itemcount }));

/** Heroes have skins, wear one of them, and have its gifts either way. */
export default sample((player): Answers => {
  // From skin to the second at which it ends, 0 for good. A skin not owned has no entry.
  const owned = wardrobeOf(player);
  const levels = new Map<number, number>();
  /** By hero. */
  const worn = new Map<number, number>();
  const signOf = ({ cardid }: stSingleCardInfo) => player.row('mydb_cardobj_tbl', cardid)?.['英雄标识|d'] ?? 0;
  const levelOf = (skin: number, level: number) =>
    player.rowWith('mydb_shizhuangshengji_tbl', { '时装id|d': skin, '等级|d': level });
  // The last argument holds once nothing is left to gain: every skin without a time is owned for
  // good and has no next level. Timed skins do not count.
  const mastery = new Mastery(player, 'fashionScore', MOST_ASKED, () =>
    player
      .table('mydb_fashion_tbl')
      .filter((row) => !row['时间|d'])
      .every(({ '索引|d': skin }) => owned.get(skin) === 0 && !levelOf(skin, (levels.get(skin) ?? 0) + 1)),
  );

  // Whatever is owned goes out as activated too, so a skin that ends drops out of both lists at
  // once.
  const tell = (): void =>
    player.send('2.62', {
      fashionlev: asItems(levels),
      cardselects: asItems(owned),
      fashions: asItems(worn),
      acedfashions: [...owned.keys()],
    });
  const changed = (): void => {
    tell();
    player.allStrengthChanged();
  };
  /** Those whose time is over are put away. */
  const expire = (): void => {
    // An end of 0 is for good and never matches. A skin is over in the very second of its end.
    const gone = [...owned].filter(([, end]) => end && end <= player.now).map(([skin]) => skin);
    // Without this, every passing of time would send the state and count strength anew.
    if (!gone.length) return;
    for (const skin of gone) owned.delete(skin);
    // Whoever wore an ended skin goes back to the hero's own look.
    for (const [sign, skin] of worn) if (gone.includes(skin)) worn.delete(sign);
    changed();
  };

  const activate = (item: number): { thecode: number; fashionid: number } => {
    const skin = player.row('mydb_item_base_tbl_utf8', item)?.['fashion|d'] ?? 0;
    const row = skin ? player.row('mydb_fashion_tbl', skin) : undefined;
    if (!row) return { thecode: Act.NOT_FOUND, fashionid: 0 };
    const end = owned.get(skin);
    if (end === 0) return { thecode: Act.OWNED, fashionid: skin };
    // Paid after the other checks, so that a refusal costs nothing.
    if (!player.pay(`${item}_1`)) return { thecode: Act.TOO_FEW, fashionid: skin };
    const time = row['时间|d'];
    // Time left is added to: at second 1000, an end of 1500 and a time of 600 give 2100. A new
    // skin counts from now and ends at 1600.
    owned.set(skin, time ? Math.max(player.now, end ?? 0) + time : 0);
    // Whoever wears the look for a time wears it for good now.
    const now = player.row('mydb_fashion_tbl', worn.get(row['英雄标识|d']) ?? 0);
    // Both have to be of one family. Otherwise the hero keeps what it wears, and a new skin waits
    // to be put on.
    if (!time && now?.['时装标识|d'] === row['时装标识|d']) worn.set(row['英雄标识|d'], skin);
    changed();
    // More time for a skin makes no new one.
    if (end === undefined) player.did('fashionScore', NEW_SKIN);
    mastery.step();
    return { thecode: 0, fashionid: skin };
  };
  const wear = (skin: number): number => {
    const row = player.row('mydb_fashion_tbl', skin);
    if (!row) return Wear.NOT_FOUND;
    if (!owned.has(skin)) return Wear.NOT_OWNED;
    // Some hero of the player's must bear the sign that the skin is made for.
    if (![...player.heroes.values()].some((hero) => signOf(hero) === row['英雄标识|d'])) return Wear.UNFIT;
    worn.set(row['英雄标识|d'], skin);
    // Only tell, as wearing changes no attributes.
    tell();
    return 0;
  };
  const raise = (skin: number): { thecode: number; fashionid: number; newlev: number } => {
    const level = levels.get(skin) ?? 0;
    const next = levelOf(skin, level + 1);
    // A refusal repeats the level as it stands.
    const refuse = (thecode: number) => ({ thecode, fashionid: skin, newlev: level });
    // Anything but 0 is refused, so a timed skin cannot rise although it is owned.
    if (owned.get(skin) !== 0) return refuse(Up.NOT_OWNED);
    if (!next) return refuse(Up.TOP);
    if (!player.pay(next['消耗道具|s'])) return refuse(Up.TOO_FEW);
    levels.set(skin, level + 1);
    changed();
    player.did('fashionScore', RAISED);
    mastery.step();
    return { thecode: 0, fashionid: skin, newlev: level + 1 };
  };

  return {
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    login: tell,
    // Others fight who is away, too.
    newDay: expire,
    passes: () => {
      // Ended skins go first, so that what follows finds the maps up to date.
      expire();
      mastery.passes();
    },
    shows: () => ({ fashions: asItems(owned), fashionlevs: asItems(levels) }),
    adds: (hero) => {
      const sign = signOf(hero);
      const own = [...owned.keys()].flatMap((skin) => {
        const row = player.row('mydb_fashion_tbl', skin);
        // Skins of other heroes add nothing here; they count through the collection below.
        if (row?.['英雄标识|d'] !== sign) return [];
        return [row['属性|s'], levelOf(skin, levels.get(skin) ?? 0)?.['属性|s']];
      });
      // Each skin is a point and so is each level: two skins at levels 3 and 1 make 2 + 3 + 1 = 6.
      const size = [...levels.values()].reduce((sum, level) => sum + level, owned.size);
      // The last match is the highest tier only while the table's rows rise by level.
      const tier = player.table('mydb_shizhuangdengji_tbl').findLast((row) => row['等级显示|d'] <= size);
      // Levels without a row and a collection below the first tier leave gaps, which are filtered
      // out before joining.
      return { attrs: [...own, tier?.['属性|s']].filter(Boolean).join('|'), skin: worn.get(sign) };
    },
    '2.63': ({ itemid }) => player.send('2.64', activate(player.kindOf(itemid))),
    '2.65': ({ fashionindex }) => player.send('2.66', { thecode: wear(fashionindex) }),
    '2.67': ({ heromark }) => {
      const isKnown = player.table('mydb_cardobj_tbl').some((row) => row['英雄标识|d'] === heromark);
      // The delete itself tells whether something was worn. If not, a known sign gives BARE and an
      // unknown one NO_HERO.
      const thecode = worn.delete(heromark) ? 0 : isKnown ? TakeOff.BARE : TakeOff.NO_HERO;
      if (!thecode) tell();
      player.send('2.68', { thecode });
    },
    '2.122': ({ fashionid }) => player.send('2.123', raise(fashionid)),
  };
});
