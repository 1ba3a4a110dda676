import type { Int64, pbFateInfo, stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { Coin, draw, fullBagsOf, isOpenTo, numbers, once, sample, summed } from '#sample';
import { PASSES_ON, seenBy } from './divinerPools';

const CELLS = 0;
const FAIRY_CELLS = 4;
const CAPACITY = 80; // 运势行囊的容量
const TOP_LEVEL = 10;
/** A shop's refusal of what the bag has no room for. */
const NO_ROOM = 13;
const EXTRA_POWER = 999;
const EXPERIENCE = 12;
/** Never eaten. */
const PRECIOUS = 4;
const Refusal = { NOT_FOUND: 1, CLOSED: 2, SAME_TYPE: 3, FULL: 4, HIGHEST: 6 } as const;
const Advance = { NOT_FOUND: 1, LEVEL_FIRST: 2, TOO_FEW: 3 } as const;
const Fusion = { NOT_FOUND: 1, NO_MATCH: 2, TOO_FEW: 3 } as const;
/** Level that opens charms. */
const FUNCTION = 28;
const OPENS = 45;
/** What those have who begin beyond it. */
const FIRST = '160101_2|160102_1|160103_1|160201_1|160204_1|160901_12|160902_6|206014_60|701011_5000';
/** The first kind of the plainest charms: all heroes of such players wear them. */
const USUAL = 160001;
/** How far the kinds of the next quality are. */
const KINDS = 100;
/** The rarest quality that they wear. */
const RAREST = 3;
const LEVELS_A_QUALITY = 50;
/** Operations of the diviners, and their results. */
const Act = { DIVINE: 0, GET_LUCK: 1, GET_BACK: 2, SELL: 3, CRAZY: 4 } as const;
const Omen = { WRONG: 1, TOO_DEAR: 2, FULL: 3, BAG_FULL: 4 } as const;
const TABLE = 20;
const AT_ONCE = 10;

type Hero = stSingleCardInfo;

/** Heroes wear charms; these eat others, turn into rarer ones, and two may become one. */
export default sample((player): Answers => {
  const bag = new Map<string, pbFateInfo>();
  let lastId = 0;
  const rows = player.table('mydb_yunshi_tbl');
  const rowOf = ({ baseId, level }: Pick<pbFateInfo, 'baseId' | 'level'>) =>
    player.rowWith('mydb_yunshi_tbl', { '索引|d': baseId, '等级|d': level });
  const levelAt = (baseId: number, exp: number): number =>
    rows.filter((row) => row['索引|d'] === baseId && row['升级经验|d'] <= exp).at(-1)?.['等级|d'] ?? 1;
  const qualityOf = (baseId: number): number => player.row('mydb_item_base_tbl_utf8', baseId)?.['quality|d'] ?? 0;
  const cells = player
    .table('mydb_opengrids_tbl')
    .filter((row) => row['类型|d'] === CELLS || row['类型|d'] === FAIRY_CELLS);
  const wornBy = (hero?: Hero): readonly pbFateInfo[] => hero?.fates ?? [];

  // --- Where charms lie
  const tell = (): void =>
    player.send('3.68', { infos: Array.from(bag.values(), (charm, pos) => ({ ...charm, pos })) });
  const lay = (charms: readonly pbFateInfo[]): void => {
    for (const charm of charms) bag.set(`${charm.onlyId}`, { ...charm, cellIndex: 0 });
  };
  const make = (baseId: number, expVal = 0): pbFateInfo => {
    const onlyId = `${++lastId}`;
    return { onlyId, baseId, level: levelAt(baseId, expVal), expVal, pos: 0, cellIndex: 0 };
  };
  const saveWorn = ({ cardonlyid }: Hero, fates: pbFateInfo[]): void => {
    player.updateHero({ cardonlyid, fates });
    player.strengthChanged(cardonlyid);
  };
  const find = (id: Int64, hero?: Hero): pbFateInfo | undefined =>
    wornBy(hero).find(({ onlyId }) => `${onlyId}` === `${id}`) ?? bag.get(`${id}`);
  /** Where it lies. */
  const change = (old: pbFateInfo, now: pbFateInfo, hero?: Hero): void => {
    if (hero && wornBy(hero).includes(old))
      saveWorn(
        hero,
        wornBy(hero).map((charm) => (charm === old ? now : charm)),
      );
    else lay([now]);
  };
  const isOpen = (hero: Hero, cell: number): boolean => {
    const row = cells.find((each) => each['格子索引|d'] === cell);
    return !!row && isOpenTo(player, hero, row);
  };

  const fullBags = fullBagsOf(player, 'buy');
  for (const row of rows)
    fullBags[row['索引|d']] = (count) => (bag.size + count > player.setting(CAPACITY) ? NO_ROOM : 0);

  // --- What it answers
  const wear = (hero: Hero | undefined, id: Int64, cell: number): number => {
    const charm = bag.get(`${id}`);
    const row = charm && rowOf(charm);
    if (!hero || !charm || !row || row['是否经验道具|d']) return Refusal.NOT_FOUND;
    const isFairy = cells.some((each) => each['格子索引|d'] === cell && each['类型|d'] === FAIRY_CELLS);
    if (!isOpen(hero, cell) || Boolean(row['是否为仙术运势|d']) !== isFairy) return Refusal.CLOSED;
    const others = wornBy(hero).filter(({ cellIndex }) => cellIndex !== cell);
    const rival = (each: pbFateInfo): boolean => {
      const other = rowOf(each);
      return !!other?.['是否为仙术运势|d'] && other['运势类型|d'] === row['运势类型|d'];
    };
    if (isFairy && others.some(rival)) return Refusal.SAME_TYPE;
    bag.delete(`${id}`);
    lay(wornBy(hero).filter(({ cellIndex }) => cellIndex === cell));
    saveWorn(hero, [...others, { ...charm, cellIndex: cell }]);
    return 0;
  };
  const takeOff = (hero: Hero | undefined, id: Int64): number => {
    const charm = wornBy(hero).find(({ onlyId }) => `${onlyId}` === `${id}`);
    if (!hero || !charm) return Refusal.NOT_FOUND;
    lay([charm]);
    saveWorn(
      hero,
      wornBy(hero).filter((each) => each !== charm),
    );
    return 0;
  };
  const devour = (hero: Hero | undefined, id: Int64, ids: readonly Int64[]): number => {
    const charm = find(id, hero);
    const food = once(ids).flatMap((each) => bag.get(`${each}`) ?? []);
    const isFood = (each: pbFateInfo): boolean => each !== charm && qualityOf(each.baseId) < PRECIOUS;
    if (!charm || !food.length || food.length < ids.length || !food.every(isFood)) return Refusal.NOT_FOUND;
    const row = rowOf(charm);
    const isTop = !rowOf({ ...charm, level: charm.level + 1 });
    if (!row || row['是否经验道具|d'] || row['是否可进阶|d'] || isTop) return Refusal.HIGHEST;
    const exp = food.reduce((sum, each) => sum + each.expVal + (rowOf(each)?.['基础经验|d'] ?? 0), charm.expVal);
    for (const { onlyId } of food) bag.delete(`${onlyId}`);
    change(charm, { ...charm, expVal: exp, level: levelAt(charm.baseId, exp) }, hero);
    return 0;
  };
  const advance = (hero: Hero | undefined, id: Int64): number => {
    const charm = find(id, hero);
    const row = charm && rowOf(charm);
    if (!charm || !row) return Advance.NOT_FOUND;
    if (!row['是否可进阶|d']) return Advance.LEVEL_FIRST;
    const price = [row['进阶消耗道具|s'], row['进阶消耗阅历|d'] ? `${EXPERIENCE}_${row['进阶消耗阅历|d']}` : ''];
    if (!player.pay(price.filter(Boolean).join('|'))) return Advance.TOO_FEW;
    const baseId = row['进阶后运势索引|d'];
    change(charm, { ...charm, baseId, level: levelAt(baseId, charm.expVal) }, hero);
    return 0;
  };
  const fuse = (index: number, ids: readonly [Int64, Int64]): pbFateInfo | number => {
    const recipe = player.row('mydb_ronghe_tbl', index);
    const [a, b] = ids.map((id) => bag.get(`${id}`));
    if (!recipe || !a || !b || a === b) return Fusion.NOT_FOUND;
    const isRight = a.baseId === recipe['fateID_1|d'] && b.baseId === recipe['fateID_2|d'];
    if (!isRight || Math.max(a.level, b.level) < TOP_LEVEL) return Fusion.NO_MATCH;
    if (!player.pay(recipe['fuseStuff|s'])) return Fusion.TOO_FEW;
    for (const { onlyId } of [a, b]) bag.delete(`${onlyId}`);
    const made = make(recipe['fuseID|d'], a.expVal + b.expVal);
    lay([made]);
    return made;
  };

  // --- The diviners: each draws charms of a quality of their own
  const diviners = player.table('mydb_zhanbu_tbl');
  const kinds = rows
    .filter((row) => row['等级|d'] === 1)
    .map((row) => ({ id: row['索引|d'], quality: qualityOf(row['索引|d']), isFairy: !!row['是否为仙术运势|d'] }));
  const pools = diviners.map((each) => seenBy(each['品质|d'], kinds));
  let diviner = 1;
  let drawn: number[] = [];
  const tellDiviners = (): void =>
    player.send('3.67', { diviner, items: drawn.map((itemid) => ({ itemid, itemcount: 1 })) });
  /** All of them are one payment: its message tells what they cost together. */
  const divine = (times: number): number => {
    if (drawn.length >= TABLE) return Omen.FULL;
    const means = player.count(Coin.GOLD);
    let price = 0;
    let count = 0;
    while (count < times && drawn.length < TABLE) {
      const [[, next]] = numbers(diviners[diviner - 1]['占卜花费|s']);
      if (price + next > means) break;
      price += next;
      count++;
      drawn.push(draw(pools[diviner - 1], Math.random()).item);
      diviner = Math.random() < PASSES_ON ? (diviner % diviners.length) + 1 : 1;
    }
    if (!count) return Omen.TOO_DEAR;
    player.pay(`${Coin.GOLD}_${price}`);
    player.did('divine', count);
    return 0;
  };
  const callNext = (): number => {
    const next = diviners[diviner];
    if (!next?.['开运花费|s']) return Omen.WRONG;
    if (!player.pay(next['开运花费|s'])) return Omen.TOO_DEAR;
    diviner++;
    return 0;
  };
  const clear = (places: readonly number[], take: (kinds: readonly number[]) => void): number => {
    const chosen = once(places).filter((place) => drawn[place] !== undefined);
    if (!chosen.length) return Omen.WRONG;
    const kinds = chosen.map((place) => drawn[place]);
    drawn = drawn.filter((_, place) => !chosen.includes(place));
    take(kinds);
    return 0;
  };
  const ask = (act: number, places: readonly number[], seen: readonly number[]): number => {
    // What lay there has gone, and something else has moved up.
    if (seen.some((kind, i) => drawn[places[i]] !== kind)) return Omen.WRONG;
    if (act === Act.DIVINE) return divine(1);
    if (act === Act.CRAZY) return divine(AT_ONCE);
    if (act === Act.GET_LUCK) return callNext();
    if (act === Act.SELL)
      return clear(places, (kinds) =>
        player.send('28.43', {
          infos: player.gain(
            summed(kinds.map((kind) => rowOf({ baseId: kind, level: 1 })!['出售获取资源|s']).join('|')),
          ),
        }),
      );
    if (act !== Act.GET_BACK) return Omen.WRONG;
    // What has no room stays on the table.
    const room = Math.max(0, player.setting(CAPACITY) - bag.size);
    const code = clear(places.slice(0, room), (kinds) => {
      lay(kinds.map((kind) => make(kind)));
      tell();
    });
    return places.length > room ? Omen.BAG_FULL : code;
  };

  const answer = (code: number): void => {
    if (!code) tell();
    // Results of all of them go by the number of worn charms.
    player.result('3.69' as '3.70', code);
  };
  const heroOf = (cardonlyid: number): Hero | undefined => player.heroes.get(cardonlyid);

  return {
    opensWith: FUNCTION,
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }, level) => {
      if (level < OPENS) return;
      const usual = USUAL + KINDS * Math.min(RAREST, Math.floor(level / LEVELS_A_QUALITY));
      for (const { '格子索引|d': cell, '类型|d': type } of cells) {
        const hero = player.heroes.get(cardonlyid)!;
        if (type !== CELLS || !isOpen(hero, cell)) continue;
        const better = [...bag.values()].filter(
          (charm) => qualityOf(charm.baseId) >= qualityOf(usual) && !rowOf(charm)?.['是否经验道具|d'],
        );
        const charm = better.sort((a, b) => b.baseId - a.baseId)[0] ?? make(usual + wornBy(hero).length);
        lay([charm]);
        wear(hero, charm.onlyId, cell);
      }
    },
    login: () => {
      tell();
      tellDiviners();
    },
    hasPlaceFor: (item) => !!rowOf({ baseId: item, level: 1 }),
    keeps: (item, count) => {
      lay(Array.from({ length: Math.min(count, 999) }, () => make(item)));
      tell();
    },
    heroGone: (hero) => {
      if (!wornBy(hero).length) return;
      lay(wornBy(hero));
      tell();
    },
    heroChanged: (hero) => {
      // Taken back to fewer stars it has fewer cells.
      const kept = wornBy(hero).filter(({ cellIndex }) => isOpen(hero, cellIndex));
      if (kept.length === wornBy(hero).length) return;
      lay(wornBy(hero).filter((charm) => !kept.includes(charm)));
      saveWorn(hero, [...kept]);
      tell();
    },
    adds: (hero) => {
      const worn = wornBy(hero).flatMap((charm) => rowOf(charm) ?? []);
      const extra = worn.reduce((sum, row) => sum + row['额外战力|d'], 0);
      const attrs = worn.flatMap((row) => [row['属性|s'], row['进阶属性|s']]);
      return { attrs: [...attrs, extra ? `${EXTRA_POWER}_${extra}` : ''].filter(Boolean).join('|') };
    },
    '3.70': ({ cardonlyid, cellIndex, onlyId }) => answer(wear(heroOf(cardonlyid), onlyId, cellIndex)),
    '3.71': ({ cardonlyid, onlyId }) => answer(takeOff(heroOf(cardonlyid), onlyId)),
    '3.72': ({ cardonlyid, fItem64Ids, tItem64Id }) => answer(devour(heroOf(cardonlyid), tItem64Id, fItem64Ids)),
    '3.193': ({ cardonlyid, onlyId }) => {
      const result = advance(heroOf(cardonlyid), onlyId);
      if (!result) tell();
      player.send('3.193', { onlyId, cardonlyid, result });
    },
    '3.171': ({ fate1onlyid, fate2onlyid, index }) => {
      const made = fuse(index, [fate1onlyid, fate2onlyid]);
      if (typeof made === 'number') return player.send('3.172', { thecode: made });
      tell();
      player.send('3.172', { thecode: 0, newfate: made });
    },
    '3.65': ({ itemids, itempos, opttype }) => {
      const thecode = ask(opttype, itempos, itemids);
      tellDiviners();
      player.send('3.66', { thecode, opttype });
    },
  };
});
