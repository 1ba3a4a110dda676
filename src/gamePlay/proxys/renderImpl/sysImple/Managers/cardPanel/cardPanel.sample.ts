import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { sample } from '#sample';

const [NO_HERO, TOO_DEAR, HIGHEST, RANK_FIRST, STAR_FIRST] = [1, 2, 3, 4, 5];
const [WRONG, TOO_FEW, LAST_STAR, FIGHTS] = [2, 3, 4, 5];
/** What heroes of certain names, or any of a camp, can be replaced by. */
const [OF_CAMP, NAMED] = [0, 1];
const EXPERIENCE = 701011;

type Row = Readonly<Record<string, string>>;
type Pairs = readonly (readonly number[])[];

/** Raises heroes: their level, their rank and their stars. Pays with what the tables ask. */
export default sample((player) => {
  const heroes = rowsOf(player, 'mydb_cardobj_tbl');
  const levels = rowsOf(player, 'mydb_yingxiongshengji_tbl');
  const ranks = rowsOf(player, 'mydb_yingxiongjinjie_tbl');
  const stars = rowsOf(player, 'mydb_yingxiongshengxing_tbl');
  const tasks = rowsOf(player, 'mydb_shengxingrenwu_tbl');
  const standIns = rowsOf(player, 'mydb_yingxiongka_tbl');
  const currencies = new Map(player.table('mydb_ziyuanmeiju_tbl').map((row) => [row['ID|d'], row['对应物品|d']]));
  // Enough for the first ranks, and for a star.
  player.gain(`${EXPERIENCE}_3000|100105_1|100305_1`);

  /** Costs name currencies by their numbers, items by their own. */
  const asItems = (cost: string): string =>
    pairs(cost)
      .map(([id, count]) => `${currencies.get(`${id}`) ?? id}_${count}`)
      .join('|');
  const starOf = ({ cardid }: stSingleCardInfo): number => Number(heroes.get(cardid)?.['星级|d']);
  /** Star tasks that are done allow some levels more. */
  const extraLevels = ({ cardid, task }: stSingleCardInfo): number =>
    pairs(stars.get(cardid)?.['挂接升星任务|s'])
      .filter((_, i) => task & (1 << i))
      .reduce((sum, [id]) => sum + Number(tasks.get(id)?.['英雄等级上限|d']), 0);
  const refusalOf = (hero: stSingleCardInfo, level: number): number => {
    const row = levels.get(level);
    if (!row) return HIGHEST;
    if (Number(row['升级所需阶数|d']) > hero.insqua) return RANK_FIRST;
    const plain = levels.get(level - extraLevels(hero));
    return Number(plain?.['升级所需星级|d']) > starOf(hero) ? STAR_FIRST : 0;
  };
  const teamsOf = (id: number): number[] =>
    player.teams.flatMap(({ infos }, type) => (infos.some(({ cardonlyid }) => cardonlyid === id) ? [type] : []));
  const update = (hero: Partial<stSingleCardInfo> & Pick<stSingleCardInfo, 'cardonlyid'>): void => {
    player.updateHero(hero);
    for (const type of teamsOf(hero.cardonlyid)) player.updateTeam(type, {});
  };

  /** To the level, each step paid. One that it has already costs nothing. */
  const raise = (hero: stSingleCardInfo, level: number): number => {
    if (level <= hero.lev) return 0;
    const steps = Array.from({ length: level - hero.lev }, (_, i) => hero.lev + 1 + i);
    const refusal = steps.map((step) => refusalOf(hero, step)).find(Boolean);
    if (refusal) return refusal;
    const cost = steps.map((step) => asItems(levels.get(step)!['升级消耗资源|s'])).join('|');
    if (!player.pay(cost, true)) return TOO_DEAR;
    update({ cardonlyid: hero.cardonlyid, lev: level });
    return 0;
  };
  const promote = (hero: stSingleCardInfo): number => {
    const row = ranks.get(hero.insqua + 1);
    if (!row) return HIGHEST;
    if (Number(row['进阶所需等级|d']) > hero.lev) return RANK_FIRST;
    if (Number(row['进阶所需星数|d']) > starOf(hero)) return STAR_FIRST;
    if (!player.pay(asItems(`${row['升级消耗阅历|s']}|${row['升级消耗进阶丹|s']}`))) return TOO_DEAR;
    update({ cardonlyid: hero.cardonlyid, insqua: hero.insqua + 1 });
    return 0;
  };

  /** Whether heroes and items together are exactly what the slots ask for. */
  const fits = (slots: Pairs, given: readonly number[], items: readonly number[], kind: number): boolean => {
    const places = slots.flatMap(([what, star, count]) => Array<Pairs[number]>(count).fill([what, star]));
    const take = (isIt: (place: readonly number[]) => boolean): boolean => {
      const at = places.findIndex(isIt);
      if (at >= 0) places.splice(at, 1);
      return at >= 0;
    };
    const campOf = (what: number): number => (kind === NAMED ? Number(heroes.get(what)?.['阵营|d']) : what);
    const ofHero = (id: number): boolean => {
      const hero = player.heroes.get(id)!;
      const row = heroes.get(hero.cardid)!;
      if (kind === NAMED) return take(([what]) => what === hero.cardid);
      return take(([camp, star]) => (camp === -1 || camp === Number(row['阵营|d'])) && star === starOf(hero));
    };
    const ofItem = (id: number): boolean => {
      const row = standIns.get(id);
      const isIt = ([what, star]: readonly number[]) =>
        Number(row?.['类型|d']) === kind &&
        Number(row?.['阵营|d']) === campOf(what) &&
        Number(row?.['星级|d']) === star;
      return take(isIt);
    };
    return given.every(ofHero) && items.every(ofItem) && !places.length;
  };

  return {
    '3.32': ({ cardonlyid, lev }) => {
      const hero = player.heroes.get(cardonlyid);
      const thecode = !hero ? NO_HERO : !lev ? promote(hero) : raise(hero, lev);
      player.send('3.32', { cardonlyid, lev: player.heroes.get(cardonlyid)?.lev ?? 0, thecode });
    },
    '3.56': ({ HeroOnlyId, Parm1OnlyId, Parm1Item, Parm2OnlyId, Parm2Item }) => {
      const refuse = (code: number): void => player.result('3.56', code);
      const hero = player.heroes.get(HeroOnlyId);
      if (!hero) return refuse(NO_HERO);
      const row = stars.get(hero.cardid);
      if (!row) return refuse(LAST_STAR);
      const used = [...Parm1OnlyId, ...Parm2OnlyId];
      const areFree = new Set([HeroOnlyId, ...used]).size === used.length + 1;
      if (!areFree || !used.every((id) => player.heroes.has(id))) return refuse(WRONG);
      if (used.some((id) => teamsOf(id).length)) return refuse(FIGHTS);
      const named = pairs(row['升星消耗英雄池1|s']).map(([id, count]) => [
        id,
        Number(heroes.get(id)?.['星级|d']),
        count,
      ]);
      const isPaid =
        fits(named, Parm1OnlyId, Parm1Item, NAMED) &&
        fits(pairs(row['升星消耗英雄池2|s']), Parm2OnlyId, Parm2Item, OF_CAMP);
      if (!isPaid) return refuse(WRONG);
      const items = [...Parm1Item, ...Parm2Item].map((id) => `${id}_1`);
      if (!player.pay([asItems(row['消耗材料|s']), ...items].join('|'))) return refuse(TOO_FEW);
      player.removeHeroes(used);
      update({ cardonlyid: HeroOnlyId, cardid: Number(row['升星英雄|d']), task: 0 });
      player.result('3.56', 0, { parm1: HeroOnlyId });
    },
  };
});

const rowsOf = (player: Player, table: Parameters<Player['table']>[0]): ReadonlyMap<number, Row> =>
  new Map(player.table(table).map((row) => [Number(Object.values(row)[0]), row]));

const pairs = (text = ''): Pairs =>
  text
    .split('|')
    .filter(Boolean)
    .map((part) => part.split('_').map(Number));
