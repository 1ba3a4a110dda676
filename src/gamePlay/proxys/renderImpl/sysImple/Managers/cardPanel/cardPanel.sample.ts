import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { sample } from '#sample';

const [NO_HERO, TOO_DEAR, HIGHEST, RANK_FIRST, STAR_FIRST] = [1, 2, 3, 4, 5];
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

  return {
    '3.32': ({ cardonlyid, lev }) => {
      const hero = player.heroes.get(cardonlyid);
      const thecode = !hero ? NO_HERO : !lev ? promote(hero) : raise(hero, lev);
      player.send('3.32', { cardonlyid, lev: player.heroes.get(cardonlyid)?.lev ?? 0, thecode });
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
