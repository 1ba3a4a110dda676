import type { pbCrystalPlace, stDisplayInfo, stSingleCardInfo } from '#netData';
import { JADE, rankAt, sample } from '#sample';
import { CrystalAsk } from './CrystalAsk';
import { BEARERS, FIRST_PLACES, MOST_PLACES, placePrice, SHARD } from './places';

const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数
const PRICE = 904; // 共鸣水晶立即结束冷却的鸣玉
const DEW = 637421;
const Refusal = { TOO_FEW: 1, BEARERS_FIRST: 2, NO_HERO: 3, BEARS: 4, CLOSED: 5, HIGHEST: 6, NO_DEW: 7 } as const;

/** The level crystal: five heroes hold it up, those in its places have its level. */
export default sample((player) => {
  let blessing = 0;
  let brewsince = player.now;
  const places: pbCrystalPlace[] = Array.from({ length: FIRST_PLACES }, () => ({ hero: 0, lev: 0, free: 0 }));

  const placeOf = (id: number): pbCrystalPlace | undefined => places.find(({ hero }) => hero === id);
  const starOf = ({ cardid }: stSingleCardInfo): number => player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  /** Those of a level of their own, the highest first: players see the same order. */
  const outside = (): stSingleCardInfo[] =>
    [...player.heroes.values()]
      .filter(({ LianJieStarLev, cardonlyid }) => LianJieStarLev || !player.isLifted(cardonlyid))
      .sort((a, b) => b.lev - a.lev || starOf(b) - starOf(a) || a.cardonlyid - b.cardonlyid);
  const tell = (): void =>
    player.send('58.2', { level: player.crystalLevel, blessing, opened: places.length, places, brewsince });
  const refresh = (id: number): void => {
    if (!player.heroes.has(id)) return;
    player.updateHero({ cardonlyid: id });
    player.strengthChanged(id);
  };
  const refreshAll = (): void => {
    for (const { hero } of places) if (hero) refresh(hero);
    player.strengthChanged(outside()[0]?.cardonlyid ?? 0);
  };

  const answers: Record<number, (place: pbCrystalPlace | undefined, hero: number) => number> = {
    [CrystalAsk.RAISE]: () => {
      const next = player.row('mydb_dengjigongxiang_tbl', player.crystalLevel + 1);
      if (!next) return Refusal.HIGHEST;
      if ((outside()[BEARERS - 1]?.lev ?? 0) <= player.crystalLevel) return Refusal.BEARERS_FIRST;
      if (!player.pay(next['升级消耗|s'])) return Refusal.TOO_FEW;
      player.crystalLevel++;
      refreshAll();
      return 0;
    },
    [CrystalAsk.OPEN]: () => {
      if (places.length >= MOST_PLACES) return Refusal.HIGHEST;
      if (!player.pay(`${SHARD}_${placePrice(places.length)}`)) return Refusal.TOO_FEW;
      places.push({ hero: 0, lev: 0, free: 0 });
      return 0;
    },
    [CrystalAsk.PUT]: (place, id) => {
      const hero = player.heroes.get(id);
      if (!place || place.hero || Number(place.free) > player.now) return Refusal.CLOSED;
      if (!hero || player.isLifted(id)) return Refusal.NO_HERO;
      if (outside().slice(0, BEARERS).includes(hero)) return Refusal.BEARS;
      Object.assign(place, { hero: id, lev: hero.lev, free: 0 });
      refresh(id);
      return 0;
    },
    [CrystalAsk.TAKE]: (place) => {
      if (!place?.hero) return Refusal.CLOSED;
      const { hero } = place;
      Object.assign(place, { hero: 0, lev: 0, free: player.now + player.setting(COOLING) });
      refresh(hero);
      return 0;
    },
    [CrystalAsk.COOL]: (place) => {
      if (!place || Number(place.free) <= player.now) return Refusal.CLOSED;
      if (!player.pay(`${JADE}_${player.setting(PRICE)}`)) return Refusal.TOO_FEW;
      place.free = 0;
      return 0;
    },
    [CrystalAsk.BLESS]: () => {
      const row = player.row('mydb_shuijingbuff_tbl', blessing);
      if (!row?.['升级消耗道具|s']) return Refusal.HIGHEST;
      if (!player.pay(`${row['升级消耗道具|s']}|${row['升级消耗资源|s']}`)) return Refusal.TOO_FEW;
      blessing++;
      refreshAll();
      return 0;
    },
    [CrystalAsk.COLLECT]: () => {
      const row = player.row('mydb_shuijingbuff_tbl', blessing)!;
      const drops = Math.floor((player.now - Number(brewsince)) / row['炼制时间|d']);
      if (drops < 1) return Refusal.NO_DEW;
      const held = Math.min(drops, row['单次炼制上限|d']);
      // What was full begins anew.
      brewsince = held < drops ? player.now : Number(brewsince) + drops * row['炼制时间|d'];
      player.award(`${DEW}_${held}`);
      return 0;
    },
  };

  return {
    opensWith: 47, // 共鸣水晶
    begin: (roleLevel) => {
      player.gain(`${SHARD}_${Math.floor(roleLevel / 2)}|${DEW}_${roleLevel}`);
      player.crystalLevel = Math.max(
        1,
        Math.min(player.table('mydb_dengjigongxiang_tbl').length, outside()[BEARERS - 1]?.lev ?? 1) - 2,
      );
    },
    login: tell,
    heroChanged: ({ cardonlyid }) => {
      const place = placeOf(cardonlyid);
      if (place) place.lev = player.heroes.get(cardonlyid)?.lev ?? place.lev;
    },
    heroGone: ({ cardonlyid: id }) => {
      const place = placeOf(id);
      if (!place) return;
      Object.assign(place, { hero: 0, lev: 0 });
      tell();
    },
    shows: () => ({
      simpleinfo: { crystalattrlev: player.crystalLevel, crystalattrper: blessing } as stDisplayInfo['simpleinfo'],
    }),
    adds: () => {
      const rows = [
        player.row('mydb_dengjigongxiang_tbl', player.crystalLevel),
        player.row('mydb_shuijingbuff_tbl', blessing),
      ];
      return {
        attrs: rows
          .map((row) => row?.['属性|s'] ?? '')
          .filter(Boolean)
          .join('|'),
      };
    },
    lifts: ({ cardid, cardonlyid, insqua, lev }) => {
      if (!placeOf(cardonlyid)) return;
      const most = player.row('mydb_cardobj_tbl', cardid)?.['最高共鸣等级|d'] || Number.POSITIVE_INFINITY;
      const shared = player.row('mydb_dengjigongxiang_tbl', player.crystalLevel)?.['共享等级|d'] ?? player.crystalLevel;
      const lifted = Math.max(lev, Math.min(shared, most));
      return {
        iscrystalslothero: true,
        lev: lifted,
        insqua: Math.max(insqua, rankAt(lifted)),
      };
    },
    '58.1': ({ hero, place, type }) => {
      const code = answers[type]?.(places[place], hero) ?? Refusal.CLOSED;
      player.result('58.1', code, { parm1: type });
      tell();
    },
  };
});
