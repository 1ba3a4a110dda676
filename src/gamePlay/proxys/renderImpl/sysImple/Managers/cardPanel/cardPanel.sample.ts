import type { stSingleCardInfo } from '#netData';
import { sample } from '#sample';
import { ANY_RANK, levelCap } from './levelRules';

const Refusal = {
  NO_HERO: 1,
  TOO_DEAR: 2,
  HIGHEST: 3,
  RANK_FIRST: 4,
  STAR_FIRST: 5,
  LIFTED: 6,
} as const;
const EXPERIENCE = 701011;

/** Raises heroes: their level, their rank and their stars. Pays with what the tables ask. */
export default sample((player) => {
  const levels = player.table('mydb_yingxiongshengji_tbl');
  const levelOf = (level: number) => player.row('mydb_yingxiongshengji_tbl', level);
  /** With a link it is the star that another hero lends. */
  const starOf = ({ BeiLianJieOnlyid, LianJieStarLev, cardid }: stSingleCardInfo): number => {
    const lender = LianJieStarLev ? player.heroes.get(BeiLianJieOnlyid) : undefined;
    return player.row('mydb_cardobj_tbl', lender?.cardid ?? cardid)?.['星级|d'] ?? 0;
  };
  /** Star tasks that are done allow some levels more. */
  const extraLevels = ({ cardid, task }: stSingleCardInfo): number =>
    (player.row('mydb_yingxiongshengxing_tbl', cardid)?.['挂接升星任务|s'] ?? '')
      .split('|')
      .filter((_, i) => task & (1 << i))
      .reduce((sum, id) => sum + (player.row('mydb_shengxingrenwu_tbl', Number(id))?.['英雄等级上限|d'] ?? 0), 0);
  const refusalOf = (hero: stSingleCardInfo, level: number): number => {
    if (!levelOf(level)) return Refusal.HIGHEST;
    const star = starOf(hero);
    const highest = (rank: number): number =>
      levels.findLast((row) => row['升级所需阶数|d'] <= rank && row['升级所需星级|d'] <= star)?.['英雄等级|d'] ?? 1;
    if (level <= levelCap(highest, hero.insqua, extraLevels(hero))) return 0;
    return highest(hero.insqua) < highest(ANY_RANK) ? Refusal.RANK_FIRST : Refusal.STAR_FIRST;
  };
  const update = (hero: Partial<stSingleCardInfo> & Pick<stSingleCardInfo, 'cardonlyid'>): void => {
    player.updateHero(hero);
    player.strengthChanged(hero.cardonlyid);
  };

  /** To the level, each step paid. One that it has already costs nothing. */
  const raise = (hero: stSingleCardInfo, level: number): number => {
    if (level <= hero.lev) return 0;
    if (!levelOf(level)) return Refusal.HIGHEST;
    const steps = Array.from({ length: level - hero.lev }, (_, i) => hero.lev + 1 + i);
    const refusal = steps.map((step) => refusalOf(hero, step)).find(Boolean);
    if (refusal) return refusal;
    const cost = steps.map((step) => levelOf(step)!['升级消耗资源|s']).join('|');
    if (!player.pay(cost, true)) return Refusal.TOO_DEAR;
    update({ cardonlyid: hero.cardonlyid, lev: level });
    player.did('heroLevel', steps.length);
    return 0;
  };
  const promote = (hero: stSingleCardInfo): number => {
    const row = player.row('mydb_yingxiongjinjie_tbl', hero.insqua + 1);
    if (!row) return Refusal.HIGHEST;
    if (row['进阶所需等级|d'] > hero.lev) return Refusal.RANK_FIRST;
    if (row['进阶所需星数|d'] > starOf(hero)) return Refusal.STAR_FIRST;
    if (!player.pay(`${row['升级消耗阅历|s']}|${row['升级消耗进阶丹|s']}`)) return Refusal.TOO_DEAR;
    update({ cardonlyid: hero.cardonlyid, insqua: hero.insqua + 1 });
    player.did('heroRank');
    return 0;
  };

  return {
    // Enough for the first ranks, and for a star.
    begin: () => player.gain(`${EXPERIENCE}_3000|100105_1|100305_1`),
    '3.32': ({ cardonlyid, lev }) => {
      const hero = player.heroes.get(cardonlyid);
      const thecode = !hero
        ? Refusal.NO_HERO
        : player.isLifted(cardonlyid) && !hero.LianJieStarLev
          ? Refusal.LIFTED
          : !lev
            ? promote(hero)
            : raise(hero, lev);
      player.send('3.32', { cardonlyid, lev: player.heroes.get(cardonlyid)?.lev ?? 0, thecode });
    },
  };
});
