/*
 * Answers requests to raise or reset one skill of a hero, and lends other features what the
 * reached floors add and give back. A hero stores just pairs of skill and floor in breakskills;
 * prices, attributes and refunds are looked up in mydb_skillbreak_tbl by that pair. Climbing and
 * resetting both check first, then take payment, and save the new floor only after that.
 */
import type { stSingleCardInfo } from '#netData';
import type { Row } from '#sample';
import { less, numbers, Payment, sample, summed } from '#sample';

const RESET = 3;
const Refusal = { NO_HERO: 1, WRONG: 2, TOO_FEW: 3, HIGHEST: 4, STAR: 5 } as const;

type Hero = stSingleCardInfo;
type Floor = Row<'mydb_skillbreak_tbl'>;

/** Heroes break their skills through, floor by floor, and get back what that took. */
export default sample((player) => {
  const payment = new Payment(player);
  const floorAt = (skill: number, floor: number) =>
    player.rowWith('mydb_skillbreak_tbl', { '技能id|d': skill, '技能修炼层数|d': floor });
  const reachedBy = ({ breakskills = [] }: Hero) =>
    breakskills.flatMap(({ itemcount, itemid }) => floorAt(itemid, Number(itemcount)) ?? []);
  const floorOf = ({ breakskills = [] }: Hero, skill: number): number =>
    Number(breakskills.find(({ itemid }) => itemid === skill)?.itemcount ?? 0);
  // Replaces the skill's entry instead of adding a second one, and floor 0 leaves no entry at all,
  // so a reset skill looks like one that was never raised.
  const save = (hero: Hero, skill: number, floor: number): void => {
    const others = (hero.breakskills ?? []).filter(({ itemid }) => itemid !== skill);
    const breakskills = floor ? [...others, { itemid: skill, itemcount: floor }] : others;
    player.updateHero({ cardonlyid: hero.cardonlyid, breakskills });
    player.strengthChanged(hero.cardonlyid);
  };

  /** Which skills a hero may break through, and how far: what features lend it counts. */
  const limitsOf = (hero: Hero) => {
    const { cardid, insqua } = player.lifted(hero);
    const form = player.row('mydb_cardobj_tbl', cardid)!;
    const own = form['是否可以技能突破|d'] ? numbers(form['展示技能|s']) : [];
    const skills = own.filter(([, , rank = 0]) => insqua >= rank).map(([id]) => id);
    return { skills, star: form['星级|d'] };
  };

  // Each check returns before anything is taken, and a refused payment returns before save, so a
  // failed climb leaves the floor as it was. Floors rise by one per request.
  const climb = (hero: Hero, skill: number, copies: readonly number[]): number => {
    const { skills, star } = limitsOf(hero);
    if (!skills.includes(skill)) return Refusal.WRONG;
    const next = floorAt(skill, floorOf(hero, skill) + 1);
    if (!next) return Refusal.HIGHEST;
    if (star < next['升级所需英雄星级|d']) return Refusal.STAR;
    const items = [next['消耗材料|s'], next['消耗资源|s']].filter(Boolean).join('|');
    const spent = { Parm1OnlyId: copies, Parm1Item: [], Parm2OnlyId: [], Parm2Item: [] };
    const price = { named: next['本体消耗|s'], ofCamp: '', items };
    const refusal = payment.takeOr(Refusal.TOO_FEW, hero.cardonlyid, price, spent);
    if (refusal) return refusal;
    save(hero, skill, floorOf(hero, skill) + 1);
    return 0;
  };
  // The row of the present floor holds both the fee and the refund for all floors up to it, so it
  // is read before the entry is dropped.
  const reset = (hero: Hero, skill: number): number => {
    const now = floorAt(skill, floorOf(hero, skill));
    if (!now) return Refusal.WRONG;
    if (!player.pay(now['重置消耗资源|s'])) return Refusal.TOO_FEW;
    save(hero, skill, 0);
    player.gain(now['重置返还道具|s']);
    return 0;
  };

  return {
    adds: (hero) => {
      const reached = reachedBy(hero);
      return {
        attrs: reached.map((row) => row['修炼总属性|s']).join('|'),
        skills: reached.map((row) => [row['技能id|d'], row['技能等级|d']] as const),
      };
    },
    // Turned into another hero it has other skills, too.
    outgrown: (hero) => {
      const reached = reachedBy(hero);
      const { skills, star } = limitsOf(hero);
      const isOpen = (row: Floor): boolean => skills.includes(row['技能id|d']) && row['升级所需英雄星级|d'] <= star;
      if (reached.every(isOpen)) return;
      // Each skill falls back to its highest floor that is still open, or vanishes if none is.
      // findLast needs the rows in rising order of floors for that.
      const kept = reached.flatMap(
        ({ '技能id|d': skill, '技能修炼层数|d': floor }) =>
          player
            .rowsWith('mydb_skillbreak_tbl', { '技能id|d': skill })
            .findLast((row) => row['技能修炼层数|d'] <= floor && isOpen(row)) ?? [],
      );
      // Refunds are running totals, so what comes back is the difference of two totals. If floor 5
      // stands for 112 stones and floor 3 for 44, falling from 5 to 3 returns 68.
      const paidFor = (rows: readonly Floor[]): string => summed(rows.map((row) => row['重置返还道具|s']).join('|'));
      const breakskills = kept.map((row) => ({ itemid: row['技能id|d'], itemcount: row['技能修炼层数|d'] }));
      return { items: less(paidFor(reached), paidFor(kept)), hero: { breakskills } };
    },
    returns: (hero) => {
      const items = reachedBy(hero).map((row) => row['重置返还道具|s']);
      return items.length ? { items: items.join('|'), hero: { breakskills: [] } } : undefined;
    },
    '2.153': ({ cardonlyid, costcardonlyid, nType, skillid }) => {
      const hero = player.heroes.get(cardonlyid);
      const thecode = !hero
        ? Refusal.NO_HERO
        : nType === RESET
          ? reset(hero, skillid)
          : climb(hero, skillid, costcardonlyid);
      player.send('3.222', { thecode });
    },
  };
});
