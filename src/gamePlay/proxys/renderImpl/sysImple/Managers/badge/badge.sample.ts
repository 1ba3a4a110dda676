import type { Int64, pbBadgeInfo, stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { GOLD, isOpenTo, numbers, once, oneOf, sample } from '#sample';

const PLACES = 7;
const BOX = 140904;
const Refusal = {
  NOT_FOUND: 1,
  CLOSED: 2,
  TOO_FEW: 3,
  HIGHEST: 4,
} as const;
const NOBODY: pbBadgeInfo = { onlyId: 0, baseId: 0, expVal: 0, starVal: 0, attr: [] };
/** Level that opens badges. */
const OPENS = 47;
/** What those have who begin beyond it. */
const FIRST = '140031_3|140032_1|140033_1|140034_1|140011_4|140901_40|140902_10|206070_20';

/** The first of those that all their heroes have. */
const USUAL = 140011;

/** Heroes wear badges; these eat others for experience, and copies of themselves for stars. */
export default sample((player): Answers => {
  const bag = new Map<string, pbBadgeInfo>();
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);
  const levels = player.table('mydb_wenzhang_tbl');
  const levelOf = ({ baseId, expVal }: pbBadgeInfo) =>
    player.rowsWith('mydb_wenzhang_tbl', { '纹章id|d': baseId }).findLast((row) => row['升级累计经验|d'] <= expVal);
  const starOf = (baseId: number, star: number) =>
    player.rowWith('mydb_wenzhangjuexing_tbl', { '纹章id|d': baseId, '星级|d': star });
  const wornBy = (hero?: stSingleCardInfo): readonly pbBadgeInfo[] => hero?.badges ?? [];

  // Dusty boxes hold a badge that can be worn.
  player.shared<Record<number, () => string>>('boxes', () => ({}))[BOX] = () => {
    const kinds = [...new Set(levels.filter((row) => row['纹章类型|d']).map((row) => row['纹章id|d']))];
    return `${oneOf(kinds)}_1`;
  };

  // --- Where badges lie
  const find = (id: Int64, hero?: stSingleCardInfo): pbBadgeInfo | undefined =>
    wornBy(hero).find(({ onlyId }) => Number(id) && `${onlyId}` === `${id}`) ?? bag.get(`${id}`);
  const lay = (badges: readonly pbBadgeInfo[]): void => {
    for (const badge of badges) bag.set(`${badge.onlyId}`, badge);
    if (badges.length) player.send('3.216', { infos: [...badges] });
  };
  const take = (ids: readonly Int64[]): void => {
    const gone = ids.filter((id) => bag.delete(`${id}`));
    if (gone.length) player.send('3.217', { onlyIds: gone });
  };
  const wear = (hero: stSingleCardInfo, place: number, badge: pbBadgeInfo): void => {
    const badges = places.map((_, i) => (i === place ? badge : (wornBy(hero)[i] ?? NOBODY)));
    player.updateHero({ cardonlyid: hero.cardonlyid, badges });
    player.strengthChanged(hero.cardonlyid);
  };
  /** Where it lies. */
  const change = (badge: pbBadgeInfo, hero?: stSingleCardInfo): void => {
    const place = wornBy(hero).findIndex(({ onlyId }) => `${onlyId}` === `${badge.onlyId}`);
    if (hero && place >= 0) wear(hero, place, badge);
    else lay([badge]);
  };

  // --- What it answers
  const swap = (hero: stSingleCardInfo | undefined, oldId: Int64, newId: Int64): number => {
    const now = bag.get(`${newId}`);
    const type = now && levelOf(now)?.['装备类型|d'];
    const place = now
      ? places.findIndex((row) => row['格子索引|d'] + 1 === type)
      : wornBy(hero).findIndex(({ onlyId }) => Number(oldId) && `${onlyId}` === `${oldId}`);
    if (!hero || place < 0 || (Number(newId) && !now)) return Refusal.NOT_FOUND;
    if (now && !isOpenTo(player, hero, places[place])) return Refusal.CLOSED;
    const old = wornBy(hero)[place];
    if (now) take([newId]);
    wear(hero, place, now ?? NOBODY);
    if (old && Number(old.onlyId)) lay([old]);
    return 0;
  };
  const feed = (badge: pbBadgeInfo | undefined, ids: readonly Int64[], hero?: stSingleCardInfo): number => {
    const food = once(ids).flatMap((id) => bag.get(`${id}`) ?? []);
    if (!badge || !food.length || food.length < ids.length || food.includes(badge)) return Refusal.NOT_FOUND;
    if (levelOf(badge)?.['是否满级|d']) return Refusal.HIGHEST;
    const exp = food.reduce((sum, each) => {
      const star = starOf(each.baseId, each.starVal)?.['被吞提供经验|d'] ?? 0;
      return sum + each.expVal + (levelOf(each)?.['被吞提供经验|d'] ?? 0) + star;
    }, 0);
    take(ids);
    change({ ...badge, expVal: badge.expVal + exp }, hero);
    return 0;
  };
  const awaken = (badge: pbBadgeInfo | undefined, ids: readonly Int64[], hero?: stSingleCardInfo): number => {
    const next = badge && starOf(badge.baseId, badge.starVal + 1);
    if (!badge) return Refusal.NOT_FOUND;
    if (!next || badge.starVal >= (levelOf(badge)?.['星级|d'] ?? 0)) return Refusal.HIGHEST;
    const copies = once(ids).flatMap((id) => bag.get(`${id}`) ?? []);
    const isPlain = (copy: pbBadgeInfo): boolean => !copy.starVal && levelOf(copy)?.['纹章等级|d'] === 1;
    const isRight = copies.every((copy) => copy.baseId === badge.baseId && copy !== badge && isPlain(copy));
    if (!isRight || copies.length !== next['觉醒消耗本体数量|d']) return Refusal.TOO_FEW;
    const price = numbers(next['觉醒消耗资源|s']).map(([type, count]) => `${type === 1 ? GOLD : type}_${count}`);
    if (!player.pay([...price, next['觉醒消耗道具|s']].filter(Boolean).join('|'))) return Refusal.TOO_FEW;
    take(copies.map(({ onlyId }) => onlyId));
    const gifts = numbers(next['觉醒附加随机属性|s']);
    const gift = oneOf(gifts);
    const attr = gift ? [...badge.attr, { attrtype: gift[0], attrvalue: gift[1] }] : badge.attr;
    change({ ...badge, starVal: badge.starVal + 1, attr }, hero);
    return 0;
  };

  // --- What heroes have of it
  const attrsOf = (badge: pbBadgeInfo): string[] => [
    levelOf(badge)?.['属性|s'] ?? '',
    starOf(badge.baseId, badge.starVal)?.['觉醒附加提供属性|s'] ?? '',
    ...badge.attr.map(({ attrtype, attrvalue }) => `${attrtype}_${attrvalue}`),
  ];
  /** Skills of suits do nothing else than strengthen their owner. */
  const suitAttrsOf = (badges: readonly pbBadgeInfo[]): string[] => {
    const pieces = badges.map((badge) => ({ star: badge.starVal, suit: levelOf(badge)?.['套装id|d'] }));
    const reached = player.table('mydb_wenzhangtz_tbl').filter((row) => {
      const counted = pieces.filter(({ star, suit }) => suit === row['套装ID|d'] && star >= row['星级|d']);
      return counted.length >= row['套装收集进度|d'];
    });
    // Rows come by their stars: the last one of a stage counts.
    const best = new Map(reached.map((row) => [`${row['套装ID|d']}_${row['套装收集进度|d']}`, row['套装技能|s']]));
    return [...best.values()].map((skill) => {
      const [id, level] = skill.split('_').map(Number);
      return player.rowWith('mydb_skillinfo_tbl', { 'id|d': id, 'level|d': level })?.['attrs|s'] ?? '';
    });
  };

  return {
    opensWith: 196, // 纹章
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }, level) => {
      if (level < OPENS) return;
      places.forEach((row, place) => {
        const hero = player.heroes.get(cardonlyid)!;
        if (!isOpenTo(player, hero, row)) return;
        const fitting = [...bag.values()].filter((badge) => levelOf(badge)?.['装备类型|d'] === place + 1);
        const best = fitting.sort((a, b) => b.baseId - a.baseId)[0];
        if (best) bag.delete(`${best.onlyId}`);
        wear(hero, place, best ?? { ...NOBODY, onlyId: `${player.newId()}`, baseId: USUAL + place });
      });
    },
    login: () => player.send('3.215', { infos: [...bag.values()] }),
    hasPlaceFor: (item) => levels.some((row) => row['纹章id|d'] === item),
    keeps: (item, count) =>
      lay(
        Array.from({ length: Math.min(count, 999) }, () => ({
          ...NOBODY,
          attr: [],
          onlyId: `${player.newId()}`,
          baseId: item,
        })),
      ),
    heroChanged: (hero) => {
      // Taken back to fewer stars or levels it has fewer places.
      const isShut = ({ onlyId }: pbBadgeInfo, i: number): boolean =>
        Number(onlyId) !== 0 && !isOpenTo(player, hero, places[i]);
      const shut = wornBy(hero).findIndex(isShut);
      if (shut < 0) return;
      lay([wornBy(hero)[shut]]);
      wear(hero, shut, NOBODY);
    },
    heroGone: (hero) => lay(wornBy(hero).filter(({ onlyId }) => Number(onlyId))),
    adds: (hero) => {
      const badges = wornBy(hero).filter(({ onlyId }) => Number(onlyId));
      if (!badges.length) return {};
      return { attrs: [...badges.flatMap(attrsOf), ...suitAttrsOf(badges)].filter(Boolean).join('|') };
    },
    '3.218': ({ cardOnlyId, onlyId, parms }) => {
      const hero = player.heroes.get(cardOnlyId);
      player.result('3.218', feed(find(onlyId, hero), parms, hero));
    },
    '3.219': ({ cardOnlyId, newOnlyId, oldOnlyId }) =>
      player.result('3.219', swap(player.heroes.get(cardOnlyId), oldOnlyId, newOnlyId)),
    '3.220': ({ cardOnlyId, onlyId, parms }) => {
      const hero = player.heroes.get(cardOnlyId);
      player.result('3.220', awaken(find(onlyId, hero), parms, hero));
    },
  };
});
