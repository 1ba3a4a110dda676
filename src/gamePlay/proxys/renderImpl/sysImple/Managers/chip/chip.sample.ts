import type { Int64, pbCollectionInfo_WX, stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { fullBagsOf, isOpenTo, numbers, once, oneOf, Peak, sample } from '#sample';
import { getCPByAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/combatPower';
import { ChipOper } from './ChipOper';
import type { ChipRow } from './ChipSmith';
import { ChipSmith, SmithRefusal } from './ChipSmith';
import { boundAttrs, isUnlocked, reachedRow } from './chipRules';
import type { Place } from './shelf';
import { arrangeBest, Shelf } from './shelf';

type Antique = pbCollectionInfo_WX;

const FREE = { cardonlyid: 0, posx: -1, posy: -1 };
/** Of the places on heroes. */
const CHIPS = 5;
/** The item quality that the collection takes. */
const COLLECTED = 4;
/** Global parameter: how many antiques a player may have. */
const CAPACITY = 570; // 古玩行囊的容量
/** Result of opening a find beyond that. */
const FULL = 27;
/** Level that opens antiques. */
const OPENS = 56;
/** What those have who begin beyond it: finds that they still have to look at, and some they know. */
const FIRST =
  '150003_4|150007_2|150010_3|150012_1|150600_2|150800_2|151000_2|151200_2|151420_2|151640_2|151850_3|152010_3|152210_2|152420_2|152000_4|150901_200|150902_60|150903_3|150904_30|150905_6';

/** Heroes stand antiques on their shelves, and keep some in a collection. */
export default sample((player): Answers => {
  const smith = new ChipSmith(player);
  const bag = new Map<string, Antique>();
  /** Those that heroes have, until something changes: strength asks for them after each request. */
  let held: readonly Antique[] | null = null;
  let lastId = 0;
  const placeRow = player.table('mydb_opengrids_tbl').find((row) => row['类型|d'] === CHIPS);
  const slots = player.table('mydb_gudongshoucang_tbl');
  const suits = player.table('mydb_gudongtaozhuang_tbl');

  const tell = (): void => player.send('3.178', { iteminfos: [...bag.values()] });
  /** Changes antiques, tells of them, and counts anew the heroes whom that makes stronger or weaker. */
  const change = (antiques: readonly Antique[]): void => {
    const heroes = new Set<number>();
    held = null;
    for (const antique of antiques) {
      for (const each of [antique, bag.get(`${antique.onlyid}`)]) if (each?.cardonlyid) heroes.add(each.cardonlyid);
      bag.set(`${antique.onlyid}`, antique);
    }
    tell();
    for (const hero of heroes) player.strengthChanged(hero);
  };
  const drop = (antiques: readonly Antique[]): void => {
    held = null;
    for (const { onlyid } of antiques) bag.delete(`${onlyid}`);
  };
  const find = (id: Int64): Antique | undefined => bag.get(`${id}`);
  /** All that a request names; undefined when one is missing. */
  const findAll = (ids: readonly Int64[]): Antique[] | undefined => {
    const antiques = once(ids).flatMap((id) => find(id) ?? []);
    return antiques.length === ids.length && !antiques.some(isHeld) ? antiques : undefined;
  };

  // What the exchange of antiques needs.
  const offered = {
    held: 0,
    find: (onlyid: number) => find(onlyid),
    replace: (onlyid: number, baseid: number | null) => {
      const antique = find(onlyid);
      if (!antique) return;
      if (baseid) change([{ ...antique, baseid }]);
      else {
        drop([antique]);
        tell();
      }
    },
  };
  player.shared('antiques', () => new Map<string, object>()).set(`${player.id}`, offered);
  const isHeld = ({ onlyid }: Antique): boolean => offered.held !== 0 && Number(onlyid) === offered.held;

  // Looking at a find tells what it is.
  const boxes = player.shared<Record<number, () => string>>('boxes', () => ({}));
  const fullBags = fullBagsOf(player, 'open');
  const most = player.setting(CAPACITY);
  for (const row of player.table('mydb_gudongshuxing_tbl')) {
    const find = row['古董ID|d'];
    if (smith.levelOf({ baseid: find, level: 0 })) continue;
    fullBags[find] = (count) => (bag.size + count > most ? FULL : 0);
    boxes[find] = () => {
      const forms = smith.formsOf(row);
      return `${oneOf(forms)}_1`;
    };
  }

  // --- What heroes have
  /** A shelf that is only weighed. */
  let trial: { readonly hero: number; readonly shown: Antique[] } | null = null;
  const heldBy = (hero: number): Antique[] => {
    held ??= [...bag.values()].filter(({ cardonlyid }) => cardonlyid);
    return held.filter(({ cardonlyid }) => hero > 0 && cardonlyid === hero);
  };
  const shownBy = (hero: number): Antique[] =>
    trial?.hero === hero ? trial.shown : heldBy(hero).filter(({ posy }) => posy >= 0);
  const storedBy = (hero: number): Antique[] => heldBy(hero).filter(({ posx, posy }) => posy < 0 && posx >= 0);
  const shapeOf = (antique: Antique): number => smith.rowOf(antique)['占用格子类型|d'];
  const qualityOf = ({ baseid }: Antique): number => player.row('mydb_item_base_tbl_utf8', baseid)?.['quality|d'] ?? 0;
  const isOpen = (slot: number, hero: number): boolean => {
    const row = slots[slot];
    const shown = shownBy(hero).map((antique) => ({
      type: smith.levelOf(antique)['类型|d'],
      level: antique.level,
      quality: qualityOf(antique),
    }));
    return !!row && isUnlocked({ param1: row['参数1|d'], param2: row['参数2|d'] }, shown);
  };
  const mayHold = (hero: stSingleCardInfo): boolean => !placeRow || isOpenTo(player, hero, placeRow);
  const empty = ({ cardonlyid }: stSingleCardInfo): void =>
    change([...shownBy(cardonlyid), ...storedBy(cardonlyid)].map((each) => ({ ...each, ...FREE })));
  const attrsFor = (antique: Antique, { cardid }: stSingleCardInfo) => {
    const level = smith.levelOf(antique);
    const hero = player.row('mydb_cardobj_tbl', cardid);
    const kind = { camp: hero?.['阵营|d'] ?? 0, job: hero?.['职业|d'] ?? 0 };
    return boundAttrs(numbers(level['阵营属性|s']), numbers(level['职业属性|s']), kind);
  };

  // --- Placing
  /** Only so many of a kind stand on one shelf. */
  const isCrowded = (antique: Antique, hero: number): boolean => {
    const others = shownBy(hero).filter(({ baseid, onlyid }) => baseid === antique.baseid && onlyid !== antique.onlyid);
    return others.length >= smith.rowOf(antique)['装备上限|d'];
  };
  const put = (antique: Antique, hero: stSingleCardInfo | undefined, place: Place): number => {
    if (!hero || !mayHold(hero)) return SmithRefusal.NOT_FOUND;
    const others = shownBy(hero.cardonlyid).filter((each) => each !== antique);
    const shelf = new Shelf(others.map((each) => ({ ...each, shape: shapeOf(each) })));
    const piece = { posx: place.posx, posy: place.posy, shape: shapeOf(antique) };
    if (isCrowded(antique, hero.cardonlyid) || !shelf.fits(piece)) return SmithRefusal.MISFIT;
    change([{ ...antique, cardonlyid: hero.cardonlyid, posx: place.posx, posy: place.posy }]);
    return 0;
  };
  /** The best for a hero, out of what nobody else has. */
  const arrangeFor = (hero: stSingleCardInfo): void => {
    const own = shownBy(hero.cardonlyid);
    const free = [...own, ...[...bag.values()].filter((each) => !each.cardonlyid && !isHeld(each))];
    const byId = new Map(free.map((antique) => [`${antique.onlyid}`, antique]));
    const places = arrangeBest(
      free.map((antique) => {
        const row: ChipRow = smith.rowOf(antique);
        return {
          id: `${antique.onlyid}`,
          shape: row['占用格子类型|d'],
          kind: antique.baseid,
          most: row['装备上限|d'],
          worth: getCPByAttrs(attrsFor(antique, hero)),
          suit: row['套装ID|d'],
        };
      }),
      own.map(({ onlyid, posx, posy }) => ({ id: `${onlyid}`, posx, posy })),
      (suit) => suits.filter((row) => row['套装ID|d'] === suit).map((row) => row['需要古董数量|d']),
      (shelf) => {
        trial = { hero: hero.cardonlyid, shown: shelf.map(({ id }) => byId.get(id)!) };
        const power = player.powerOf(hero.cardonlyid);
        trial = null;
        return power;
      },
    );
    const now = new Map(places.map(({ id, posx, posy }) => [id, { posx, posy, cardonlyid: hero.cardonlyid }]));
    change(free.map((antique) => ({ ...antique, ...(now.get(`${antique.onlyid}`) ?? FREE) })));
  };

  /** Each level is worth as many points as its number. */
  const raised = new Peak(() => [...bag.values()].reduce((sum, { level }) => sum + (level * (level + 1)) / 2, 0));
  const grow = (grown: Antique | number, eaten: readonly Antique[] = []): number => {
    if (typeof grown === 'number') return grown;
    raised.rise();
    drop(eaten);
    change([grown]);
    const points = raised.rise();
    if (points) player.did('chipScore', points);
    return 0;
  };

  /** Finds that came back from a reset, by their names: who opens them again has found nothing new. */
  const returned = new Map<string, number>();
  const reset = (antique: Antique): number => {
    const plain = smith.reset(antique);
    for (const [item, count] of numbers(smith.levelOf(antique)['重置返还|s'])) {
      const name = player.row('mydb_gudongshuxing_tbl', item)?.['古董名称|s'];
      if (name && typeof plain !== 'number') returned.set(name, (returned.get(name) ?? 0) + count);
    }
    return grow(plain);
  };

  return {
    opensWith: 115, // 古玩
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: (hero, level) => {
      if (level >= OPENS && mayHold(hero)) arrangeFor(hero);
    },
    login: tell,
    hasPlaceFor: (item) => !!smith.levelOf({ baseid: item, level: 0 }),
    keeps: (item, count) => {
      const fresh = Array.from({ length: Math.min(count, 999) }, () => ({
        ...FREE,
        onlyid: `${++lastId}`,
        baseid: item,
        level: 0,
        xilianbaseid: 0,
      }));
      const { '古董名称|s': name, '品质|d': quality } = smith.rowOf({ baseid: item });
      const known = Math.min(count, returned.get(name) ?? 0);
      returned.set(name, (returned.get(name) ?? 0) - known);
      if (count > known) player.did('chipScore', (count - known) * quality);
      change(fresh);
    },
    // Taken back to fewer stars it has neither shelf nor collection.
    heroChanged: (hero) => {
      if (!mayHold(hero) && heldBy(hero.cardonlyid).length) empty(hero);
    },
    heroGone: empty,
    showsOf: ({ cardonlyid }) => ({
      collections: [
        ...shownBy(cardonlyid),
        ...storedBy(cardonlyid).filter(({ posx }) => isOpen(posx, cardonlyid)),
      ] as pbCollectionInfo_WX[],
    }),
    adds: (hero) => {
      const shown = shownBy(hero.cardonlyid);
      const attrs = shown.flatMap((antique) => attrsFor(antique, hero)).map(({ type, value }) => `${type}_${value}`);
      const kept = storedBy(hero.cardonlyid).filter(({ posx }) => isOpen(posx, hero.cardonlyid));
      const stored = kept
        .flatMap(({ level, posx }) => [
          ...numbers(slots[posx]['属性加成|s']),
          ...numbers(slots[posx]['额外属性|s']).map(([type, value]) => [type, value * level]),
        ])
        .map((pair) => pair.join('_'));
      const suitIds = [...shown, ...kept].map((antique) => smith.rowOf(antique)['套装ID|d']);
      const skills = [...new Set(suitIds)].flatMap((suit) => {
        const rows = suits.filter((row) => row['套装ID|d'] === suit);
        const needs = rows.map((row) => row['需要古董数量|d']);
        const row = rows[reachedRow(suitIds.filter((id) => id === suit).length, needs)];
        return row ? [row['套装技能|s'].split('_').map(Number) as [number, number]] : [];
      });
      return { attrs: [...attrs, ...stored].join('|'), skills };
    },
    '3.179': (asked) => {
      const { collectiononlyid, opttype, param1, resolveids } = asked;
      const antique = find(collectiononlyid);
      const others = findAll(resolveids);
      const answer = (): number => {
        if (opttype === ChipOper.RESOLVE) {
          if (!others?.length || others.some(({ cardonlyid }) => cardonlyid)) return SmithRefusal.NOT_FOUND;
          drop(others);
          player.gain(others.map((each) => smith.levelOf(each)['分解返还物品|s']).join('|'));
          tell();
          return 0;
        }
        if (!antique || !others || isHeld(antique)) return SmithRefusal.NOT_FOUND;
        switch (opttype) {
          case ChipOper.PUT:
            return put(antique, player.heroes.get(param1), asked);
          case ChipOper.OFF:
            change([{ ...antique, ...FREE }]);
            return 0;
          case ChipOper.ENHANCE:
            return grow(smith.enhance(antique, others, param1), others);
          case ChipOper.RESET:
            return reset(antique);
          case ChipOper.REROLL:
            return grow(smith.reroll(antique, asked));
          case ChipOper.KEEP: {
            if (!antique.xilianbaseid) return SmithRefusal.NOT_FOUND;
            const changed = { ...antique, baseid: antique.xilianbaseid, xilianbaseid: 0 };
            if (antique.posy >= 0 && isCrowded(changed, antique.cardonlyid)) return SmithRefusal.CROWDED;
            return grow(changed);
          }
          default:
            return SmithRefusal.NOT_FOUND;
        }
      };
      player.result('3.179', answer());
    },
    '3.183': ({ cardonlyid }) => {
      const hero = player.heroes.get(cardonlyid);
      if (hero && mayHold(hero)) arrangeFor(hero);
    },
    '3.188': ({ cardonlyid, storeinfos }) => {
      const hero = player.heroes.get(cardonlyid);
      const stored = new Set(storedBy(cardonlyid).map(({ posx }) => posx));
      for (const { collectiononlyid, posx } of storeinfos) {
        const antique = find(collectiononlyid);
        if (!hero || !antique || antique.cardonlyid || isHeld(antique) || stored.has(posx)) continue;
        if (qualityOf(antique) !== COLLECTED || !isOpen(posx, cardonlyid)) continue;
        stored.add(posx);
        change([{ ...antique, cardonlyid, posx, posy: -1 }]);
      }
    },
    '3.189': ({ cardonlyid, collectiononlyids }) =>
      change(
        storedBy(cardonlyid)
          .filter(({ onlyid }) => collectiononlyids.some((id) => `${id}` === `${onlyid}`))
          .map((each) => ({ ...each, ...FREE })),
      ),
  };
});
