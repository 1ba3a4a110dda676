import type { stSingleCardInfo } from '#netData';
import { sample } from '#sample';
import { DaoyunOper } from './DaoyunOper';

const FIRST_REALM = 13;
const Refusal = { CLOSED: 1, TOO_FEW: 2, STARS: 3, HIGHEST: 4, NOTHING: 5 } as const;
/** Each unit is a point of combat power. */
const POWER = 999;
/** Level from which players begin with ascended heroes. */
const OPENS = 90;
/** What those have for them. */
const FIRST = '637460_60';

type Hero = stSingleCardInfo;

/** Ascended heroes wear a talent of their job, and raise it with stones. */
export default sample((player) => {
  const levels = player.table('mydb_cardtianfujineng_tbl');
  const levelOf = (skill: number, level: number) =>
    player.rowWith('mydb_cardtianfujineng_tbl', { '技能id|d': skill, '技能等级|d': level });
  const formOf = ({ cardid }: Hero) => player.row('mydb_cardobj_tbl', cardid);
  const wornBy = ({ daoyun }: Hero) => ({ skill: daoyun?.itemid ?? 0, level: Number(daoyun?.itemcount ?? 0) });
  const save = ({ cardonlyid }: Hero, skill: number, level: number): void => {
    player.updateHero({ cardonlyid, daoyun: { itemid: skill, itemcount: level } });
    player.strengthChanged(cardonlyid);
  };
  /** All that its level has taken. */
  const spentOn = (hero: Hero): string => {
    const { level, skill } = wornBy(hero);
    const rows = levels.filter((row) => row['技能id|d'] === skill && row['技能等级|d'] <= level);
    return rows.flatMap((row) => row['升级消耗|s'] || []).join('|');
  };

  const operate = (hero: Hero | undefined, act: number, wanted: number): number => {
    const form = hero && formOf(hero);
    if (!hero || !form || form['星级|d'] < FIRST_REALM) return Refusal.CLOSED;
    const { level, skill } = wornBy(hero);
    if (act === DaoyunOper.CHANGE) {
      const row = levelOf(wanted, 1);
      if (row?.['职业限制|d'] !== form['职业|d'] || wanted === skill) return Refusal.CLOSED;
      if (form['星级|d'] < row['使用星级限制|d']) return Refusal.STARS;
      save(hero, wanted, level);
    } else if (act === DaoyunOper.UPGRADE) {
      const next = levelOf(skill, level + 1);
      if (!next) return Refusal.HIGHEST;
      if (form['星级|d'] < next['激活条件|d']) return Refusal.STARS;
      if (!player.pay(next['升级消耗|s'])) return Refusal.TOO_FEW;
      save(hero, skill, level + 1);
    } else if (act === DaoyunOper.RESET && level > 1) {
      const items = spentOn(hero);
      save(hero, skill, 1);
      player.gain(items);
    } else return Refusal.NOTHING;
    return 0;
  };

  return {
    opensWith: 197, // 道韵
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    heroChanged: (hero) => {
      const form = formOf(hero);
      const { level, skill } = wornBy(hero);
      const own = levels.filter((row) => row['职业限制|d'] === form?.['职业|d']);
      const isAscended = (form?.['星级|d'] ?? 0) >= FIRST_REALM;
      // Ascension brings the first talent of the job; whoever is turned into another hero has one of the new job.
      if (isAscended && !own.some((row) => row['技能id|d'] === skill)) save(hero, own[0]['技能id|d'], level || 1);
    },
    returns: (hero) => {
      const items = spentOn(hero);
      return wornBy(hero).skill ? { items, hero: { daoyun: null } } : undefined;
    },
    adds: (hero) => {
      const { level, skill } = wornBy(hero);
      const row = player.rowWith('mydb_skillinfo_tbl', { 'id|d': skill, 'level|d': level });
      // Players see its attributes among the hero's own: it is no skill beside them.
      return row ? { attrs: `${row['attrs|s']}|${POWER}_${row['bonusCP|d']}` } : {};
    },
    '3.209': ({ heroonlyid, operate: act, skillid }) => {
      const ret = operate(player.heroes.get(heroonlyid), act, skillid);
      player.send('3.209', { operate: act, heroonlyid, skillid, ret });
    },
  };
});
