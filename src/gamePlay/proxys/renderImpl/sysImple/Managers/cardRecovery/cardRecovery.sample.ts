/*
 * Answers the two requests of the events that take heroes back: "3.233" only shows what would come
 * back, and "3.130" does it. Both use the same calculation, so an unchanged hero gets what was
 * shown. The calculation gives either a number, which is a refusal, or the hero's new state with
 * its items and price. Only "3.130" checks that the price can be paid and changes the hero.
 */
import { asList, busyCode, event, fallBack, numbers, sample, summed } from '#sample';

const MODE = 1;
const TAB = 29;
const WINDOWS = [2, 4];
const LEVEL = 364; // 新服英雄回收要求的等级
const STAR = 365; // 新服英雄回收要求的星级
const Refusal = { NO_HERO: 1, NEVER: 2, TOO_FEW: 3 } as const;
/** Camps with a rule of their own. */
const RARE = 4;
/** Of stand-ins: one for any hero of a camp. */
const OF_CAMP = 0;

/** Takes heroes back a few stars while one of the events runs. */
export default sample((player) => {
  /** Below its level only those see it who have had somebody to take back. */
  const isBegun = () => player.done('heroStar') > player.setting(STAR);
  const runs = WINDOWS.map((window) => event(player, window, TAB, { isBegun }));

  const recovery = (id: number) => {
    const hero = player.heroes.get(id);
    if (!hero) return Refusal.NO_HERO;
    const busy = busyCode(player, [id]);
    if (busy) return busy;
    const { 星级: star, 阵营: camp, 免费: isFree } = formOf(hero.cardid);
    // The flag is 1 for camps from 4 up, else 0, so camp 5 looks for a row with 1 and camp 3 for
    // one with 0.
    const row = player.rowWith('mydb_xianshihuitui_tbl', { '星级|d': star, '特殊回退|d': Number(camp >= RARE) });
    const back = row && fallBack(player, hero, player.setting(STAR), player.setting(LEVEL));
    // A row alone is not enough: the hero must be able to fall back, and one of the two windows
    // must run.
    if (!back || !runs.some((run) => run.id)) return Refusal.NEVER;
    const others = numbers(row['回退返还同阵营通用卡|s']).map(([of, count]) => `${standIn(camp, of)}_${count}`);
    const items = summed([...others, row['回退返还道具|s'], back.items].join('|'));
    return { after: back.after, items, price: isFree ? '' : row['消耗道具|s'] };
  };
  const formOf = (cardid: number) => {
    const row = player.row('mydb_cardobj_tbl', cardid)!;
    return { 星级: row['星级|d'], 阵营: row['阵营|d'], 免费: row['是否免费回退|d'] };
  };
  const standIn = (camp: number, star: number): number =>
    player
      .table('mydb_yingxiongka_tbl')
      .find((row) => row['阵营|d'] === camp && row['星级|d'] === star && row['类型|d'] === OF_CAMP)?.['道具id|d'] ?? 0;

  return {
    '3.233': ({ cardonlyid, mode }) => {
      if (mode !== MODE) return;
      const found = recovery(cardonlyid);
      // A refused preview answers under "3.130" too, so both requests report refusals in one
      // place.
      if (typeof found === 'number') player.result('3.130', found);
      else player.result('3.233', 0, { parm1: found.after.cardid, parm2: found.after.lev, items: asList(found.items) });
    },
    '3.130': ({ cardonlyid, mode }) => {
      if (mode !== MODE) return;
      const found = recovery(cardonlyid);
      if (typeof found === 'number') player.result('3.130', found);
      else if (found.price && !player.pay(found.price)) player.result('3.130', Refusal.TOO_FEW);
      else {
        player.updateHero(found.after);
        player.strengthChanged(cardonlyid);
        const { cardid, lev } = found.after;
        player.result('3.130', 0, { parm1: cardid, parm2: lev, items: player.gain(found.items) });
      }
    },
  };
});
