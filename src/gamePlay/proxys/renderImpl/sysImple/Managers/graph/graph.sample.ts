import type { stMingwenInfo, stMingwenPage } from '#netData';
import { sample } from '#sample';

const FIRST = 619860;
/** By level: what the next one costs, and what resolving gives. */
const COSTS = ['206015_10|701001_12000', '206015_30|701001_48000', '206015_90|701001_180000'];
const YIELDS = [4, 20, 80, 260];
const levelOf = (baseId: number): number => (baseId - FIRST) % 4;
const [NOT_FOUND, LOCKED, TOO_FEW, HIGHEST] = [1, 2, 5, 6];
/** Further ones of it that an upgrade takes. */
const COPIES = 2;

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
  player.gain('206015_60|619900_4');
  const pages = ['晨钟', '暮鼓', '听潮'].map((szName): stMingwenPage => ({ szName, onlyIds: [], unlockcells: [] }));

  const sync = (): void => player.send('3.161', { packageData: [...owned.values()], pageData: pages });
  const changed = (page: number): void => player.send('3.169', { page, info: pages[page] });
  const fail = (code: number): void => player.result('3.167', code);
  const isWorn = (id: string): boolean =>
    pages.some(({ onlyIds }) => onlyIds.some(({ itemcount }) => `${itemcount}` === id));
  const remove = (id: string): void => {
    owned.delete(id);
    for (const page of pages) page.onlyIds = page.onlyIds.filter(({ itemcount }) => `${itemcount}` !== id);
  };

  return {
    login: sync,
    '3.162': ({ pageVal, szName }) => {
      pages[pageVal].szName = szName;
      changed(pageVal);
    },
    '3.163': ({ cellindex, onlyId, pageVal }) => {
      const page = pages[pageVal];
      const isOpen = cellindex < 16 || page.unlockcells.some(({ itemcount }) => Number(itemcount) === cellindex);
      if (!isOpen) return fail(LOCKED);
      const isOut = `${onlyId}` === '0';
      if (!isOut && !owned.has(`${onlyId}`)) return fail(NOT_FOUND);
      page.onlyIds = page.onlyIds.filter(
        ({ itemid, itemcount }) => itemid !== cellindex && `${itemcount}` !== `${onlyId}`,
      );
      if (!isOut) page.onlyIds.push({ itemid: cellindex, itemcount: onlyId });
      changed(pageVal);
    },
    '3.164': ({ onlyId }) => {
      const one = owned.get(`${onlyId}`);
      if (!one) return fail(NOT_FOUND);
      const cost = COSTS[levelOf(one.baseId)];
      if (!cost) return fail(HIGHEST);
      const same = [...owned].filter(([id, { baseId }]) => id !== `${onlyId}` && baseId === one.baseId && !isWorn(id));
      if (same.length < COPIES || !player.pay(cost)) return fail(TOO_FEW);
      for (const [id] of same.slice(0, COPIES)) remove(id);
      owned.set(`${onlyId}`, { ...one, baseId: one.baseId + 1, lev: one.lev + 1 });
      sync();
    },
    '3.165': ({ onlyIds }) => {
      const gone = onlyIds.flatMap((id) => owned.get(`${id}`) ?? []);
      if (!gone.length) return fail(NOT_FOUND);
      for (const { onlyId } of gone) remove(`${onlyId}`);
      player.gain(`206015_${gone.reduce((sum, { baseId }) => sum + YIELDS[levelOf(baseId)], 0)}`);
      sync();
    },
    '3.166': ({ cardonlyid, pageVal }) => player.updateHero({ cardonlyid, mingwen: pageVal + 1 }),
    '3.170': ({ pageVal }) => {
      pages[pageVal].onlyIds = [];
      changed(pageVal);
    },
    '3.186': ({ cellindex, pageVal }) => {
      if (!player.pay('619900_1')) return fail(TOO_FEW);
      pages[pageVal].unlockcells.push({ itemid: cellindex, itemcount: cellindex });
      changed(pageVal);
    },
  };
});
