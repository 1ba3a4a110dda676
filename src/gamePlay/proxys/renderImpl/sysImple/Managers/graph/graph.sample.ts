import type { Int64, stMingwenInfo, stMingwenPage, stSingleCardInfo } from '#netData';
import { numbers, once, sample } from '#sample';
import { CELLS, isSecond, isUnlocked, kindOf, STAR_CELL } from './graphCells';

const FIRST = 619860;
/** By level: what the next one costs, and what resolving gives. */
const COSTS = ['206015_10|701001_12000', '206015_30|701001_48000', '206015_90|701001_180000'];
const YIELDS = [4, 20, 80, 260];
const isCell = (index: number): boolean => index >= 0 && index < CELLS;
const levelOf = (baseId: number): number => (baseId - FIRST) % 4;
const Refusal = {
  NOT_FOUND: 1,
  LOCKED: 2,
  TOO_FEW: 5,
  HIGHEST: 6,
} as const;
/** Global parameters: what opens a cell, how many of it, and how many for the second one of a pair. */
const KEY = {
  item: 682, // 铭文开格的道具
  first: 683, // 铭文一列开第一格用几个道具
  second: 785, // 铭文一列开第二格用几个道具
};
const LONGEST = 12;
/** Counts may come from a request. */
const MOST_AT_ONCE = 999;
/** Further ones of it that an upgrade takes. */
const COPIES = 2;
/** The family of their cells. */
const PLACES = 8;
/** The level of a page from which its skills count. */
const SKILL_LEVEL = 20;

/** Ten variants, each with four levels. */
export default sample((player) => {
  let lastId = 0;
  const owned = new Map<string, stMingwenInfo>();
  const add = (baseId: number, count: number): void => {
    for (let i = 0; i < count; i++) {
      const onlyId = `${++lastId}`;
      owned.set(onlyId, { onlyId, baseId, lev: levelOf(baseId) + 1 });
    }
  };
  for (let variant = 0; variant < 10; variant++) add(FIRST + 4 * variant, 5);
  add(FIRST + 2, 2);
  add(FIRST + 19, 1);
  const pages = ['晨钟', '暮鼓', '听潮'].map((szName): stMingwenPage => ({ szName, onlyIds: [], unlockcells: [] }));

  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);
  const kinds = new Map(player.table('mydb_mingwen_tbl').map((row) => [row['铭文id|d'], row]));

  /** What a hero has of the page that it wears. */
  const bonusOf = (hero: stSingleCardInfo) => {
    const form = player.row('mydb_cardobj_tbl', player.lifted(hero).cardid);
    const worn = [...(pages[hero.mingwen - 1]?.onlyIds ?? [])].sort((a, b) => a.itemid - b.itemid);
    const attrs: string[] = [];
    const skills: (readonly [number, number])[] = [];
    let total = 0;
    for (const { itemcount, itemid: cell } of worn) {
      const kind = kinds.get(owned.get(`${itemcount}`)?.baseId ?? 0);
      const place = places.find((row) => row['格子索引|d'] === cell);
      const camp = place?.['可激活种族|d'] ?? -1;
      if (!kind || (camp !== -1 && camp !== form?.['阵营|d'])) continue;
      if (kind['属性|s']) attrs.push(kind['属性|s']);
      if (!kind['技能|s']) total += kind['等级|d'];
      const counts =
        cell === STAR_CELL ? (form?.['星级|d'] ?? 0) >= (place?.['需要星级|d'] ?? 0) : total >= SKILL_LEVEL;
      if (counts) skills.push(...numbers(kind['技能|s']).map(([id, level = 1]) => [id, level] as const));
    }
    return { attrs: attrs.join('|'), skills };
  };
  const strengthen = (isWearer: (page: number) => boolean): void => {
    for (const { cardonlyid, mingwen } of player.heroes.values())
      if (mingwen && isWearer(mingwen - 1)) player.strengthChanged(cardonlyid);
  };

  const sync = (): void => player.send('3.161', { packageData: [...owned.values()], pageData: pages });
  const changed = (page: number): void => {
    player.send('3.169', { page, info: pages[page] });
    strengthen((worn) => worn === page);
  };
  const fail = (code: number): void => player.result('3.167', code);
  const isWorn = (id: string): boolean =>
    pages.some(({ onlyIds }) => onlyIds.some(({ itemcount }) => `${itemcount}` === id));
  const remove = (id: string): void => {
    owned.delete(id);
    for (const page of pages) page.onlyIds = page.onlyIds.filter(({ itemcount }) => `${itemcount}` !== id);
  };

  return {
    begin: () => player.gain('206015_60|619900_4'),
    login: sync,
    adds: bonusOf,
    hasPlaceFor: (item) => kinds.has(item),
    keeps: (item, count) => {
      add(item, Math.min(count, MOST_AT_ONCE));
      sync();
    },
    showsOf: ({ mingwen }) => {
      const page = pages[mingwen - 1];
      const kindIn = (id: Int64): number => owned.get(`${id}`)?.baseId ?? 0;
      const onlyIds = page?.onlyIds.map(({ itemcount, itemid }) => ({ itemid, itemcount: kindIn(itemcount) }));
      return page ? { mingwenpage: { ...page, onlyIds: onlyIds as stMingwenPage['onlyIds'] } } : {};
    },
    '3.162': ({ pageVal, szName }) => {
      if (!pages[pageVal] || [...szName].length > LONGEST) return fail(Refusal.NOT_FOUND);
      pages[pageVal].szName = szName;
      changed(pageVal);
    },
    '3.163': ({ cellindex, onlyId, pageVal }) => {
      const page = pages[pageVal];
      if (!page || !isCell(cellindex)) return fail(Refusal.NOT_FOUND);
      if (!isUnlocked(page, cellindex)) return fail(Refusal.LOCKED);
      const isOut = `${onlyId}` === '0';
      const kind = kinds.get(owned.get(`${onlyId}`)?.baseId ?? 0);
      if (!isOut && kind?.['类型|d'] !== kindOf(cellindex)) return fail(Refusal.NOT_FOUND);
      page.onlyIds = page.onlyIds.filter(
        ({ itemid, itemcount }) => itemid !== cellindex && `${itemcount}` !== `${onlyId}`,
      );
      if (!isOut) page.onlyIds.push({ itemid: cellindex, itemcount: onlyId });
      changed(pageVal);
    },
    '3.164': ({ onlyId }) => {
      const one = owned.get(`${onlyId}`);
      if (!one) return fail(Refusal.NOT_FOUND);
      const cost = COSTS[levelOf(one.baseId)];
      if (!cost) return fail(Refusal.HIGHEST);
      const same = [...owned].filter(([id, { baseId }]) => id !== `${onlyId}` && baseId === one.baseId && !isWorn(id));
      if (same.length < COPIES || !player.pay(cost)) return fail(Refusal.TOO_FEW);
      for (const [id] of same.slice(0, COPIES)) remove(id);
      owned.set(`${onlyId}`, { ...one, baseId: one.baseId + 1, lev: one.lev + 1 });
      player.did('graphUp');
      sync();
      strengthen(() => true);
    },
    '3.165': ({ onlyIds }) => {
      const gone = once(onlyIds).flatMap((id) => owned.get(`${id}`) ?? []);
      if (!gone.length) return fail(Refusal.NOT_FOUND);
      for (const { onlyId } of gone) remove(`${onlyId}`);
      player.gain(`206015_${gone.reduce((sum, { baseId }) => sum + YIELDS[levelOf(baseId)], 0)}`);
      sync();
      strengthen(() => true);
    },
    '3.166': ({ cardonlyid, pageVal }) => {
      if (!pages[pageVal] || !player.heroes.has(cardonlyid)) return fail(Refusal.NOT_FOUND);
      player.updateHero({ cardonlyid, mingwen: pageVal + 1 });
      player.strengthChanged(cardonlyid);
    },
    '3.170': ({ pageVal }) => {
      if (!pages[pageVal]) return fail(Refusal.NOT_FOUND);
      pages[pageVal].onlyIds = [];
      changed(pageVal);
    },
    '3.186': ({ cellindex, pageVal }) => {
      const page = pages[pageVal];
      if (!page || !isCell(cellindex) || isUnlocked(page, cellindex)) return fail(Refusal.NOT_FOUND);
      if (
        !player.pay(`${player.setting(KEY.item)}_${player.setting(isSecond(page, cellindex) ? KEY.second : KEY.first)}`)
      )
        return fail(Refusal.TOO_FEW);
      page.unlockcells.push({ itemid: cellindex, itemcount: cellindex });
      changed(pageVal);
    },
  };
});
