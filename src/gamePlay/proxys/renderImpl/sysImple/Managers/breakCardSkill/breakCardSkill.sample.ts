import type { stSingleCardInfo } from '#netData';
import { Payment, sample } from '#sample';

const RESET = 3;
const Refusal = { NO_HERO: 1, WRONG: 2, TOO_FEW: 3, HIGHEST: 4, STAR: 5 } as const;

type Hero = stSingleCardInfo;

/** Heroes break their skills through, floor by floor, and get back what that took. */
export default sample((player) => {
  const payment = new Payment(player);
  const floorAt = (skill: number, floor: number) =>
    player.rowWith('mydb_skillbreak_tbl', { '技能id|d': skill, '技能修炼层数|d': floor });
  const reachedBy = ({ breakskills = [] }: Hero) =>
    breakskills.flatMap(({ itemcount, itemid }) => floorAt(itemid, Number(itemcount)) ?? []);
  const floorOf = ({ breakskills = [] }: Hero, skill: number): number =>
    Number(breakskills.find(({ itemid }) => itemid === skill)?.itemcount ?? 0);
  const save = (hero: Hero, skill: number, floor: number): void => {
    const others = (hero.breakskills ?? []).filter(({ itemid }) => itemid !== skill);
    const breakskills = floor ? [...others, { itemid: skill, itemcount: floor }] : others;
    player.updateHero({ cardonlyid: hero.cardonlyid, breakskills });
    player.strengthChanged(hero.cardonlyid);
  };

  const climb = (hero: Hero, skill: number, copies: readonly number[]): number => {
    const { cardid, insqua } = player.lifted(hero);
    const form = player.row('mydb_cardobj_tbl', cardid)!;
    const own = form['展示技能|s'].split('|').map((each) => each.split('_').map(Number));
    const isOpen = own.some(([id, , rank = 0]) => id === skill && insqua >= rank);
    if (!isOpen || !form['是否可以技能突破|d']) return Refusal.WRONG;
    const next = floorAt(skill, floorOf(hero, skill) + 1);
    if (!next) return Refusal.HIGHEST;
    if (form['星级|d'] < next['升级所需英雄星级|d']) return Refusal.STAR;
    const items = [next['消耗材料|s'], next['消耗资源|s']].filter(Boolean).join('|');
    const spent = { Parm1OnlyId: copies, Parm1Item: [], Parm2OnlyId: [], Parm2Item: [] };
    if (payment.take(hero.cardonlyid, { named: next['本体消耗|s'], ofCamp: '', items }, spent)) return Refusal.TOO_FEW;
    save(hero, skill, floorOf(hero, skill) + 1);
    return 0;
  };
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
    heroChanged: (hero) => {
      // Turned into another hero it has other skills: what the old ones took comes back.
      const own =
        player
          .row('mydb_cardobj_tbl', hero.cardid)
          ?.['展示技能|s'].split('|')
          .map((each) => Number.parseInt(each, 10)) ?? [];
      const lost = reachedBy(hero).filter((row) => !own.includes(row['技能id|d']));
      if (!lost.length) return;
      const breakskills = hero.breakskills?.filter(({ itemid }) => own.includes(itemid));
      player.updateHero({ cardonlyid: hero.cardonlyid, breakskills });
      player.gain(lost.map((row) => row['重置返还道具|s']).join('|'));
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
