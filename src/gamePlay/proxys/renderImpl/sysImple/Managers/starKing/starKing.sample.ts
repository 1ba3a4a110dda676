import type { pbStarKing, stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { numbers, sample } from '#sample';

const Step = { CALL: 1, INTENSIFY: 2, AWAKEN: 3, PROMOTE: 4, WEAR: 5 } as const;
const Result = { MISSING: 1, HERE: 2, TOO_FEW: 3, CALL_FIRST: 4, NOT_YET: 5, TOP: 7, UNFIT: 8, CALLED: 100 } as const;
const WHOLE = 10_000;
const QUALITY = 10_000;
const STARS = 100;
const FIRST_STAR = 912; // 英雄多少星起可以佩戴星君
const OPENS = 80;
const FIRST = '637620_60|637621_12|637622_10|637632_200|637633_10';

/** Star lords take their seats for badges, grow, and go with a hero of their job. */
export default sample((player): Answers => {
  /** By model. */
  const lords = new Map<number, pbStarKing>();
  const rowOf = (xid: number) => player.row('mydb_xinglingjichu_tbl_utf8', xid);
  const levelOf = (model: number, level: number) =>
    player.rowWith('mydb_xinglingqianghua_tbl', { '星君id|d': model, '强化等级|d': level });
  const starOf = (model: number, star: number) =>
    player.rowWith('mydb_xinglingjuexing_tbl', { '星灵原型id|d': model, '觉醒星级|d': star });
  const pay = (...costs: string[]): boolean => player.pay(costs.filter(Boolean).join('|'));
  const codeOf = ({ jyLv, qhLv, starid }: pbStarKing): number => starid * QUALITY + jyLv * STARS + qhLv;
  const wornBy = ({ cardonlyid }: stSingleCardInfo) =>
    [...lords.values()].find(({ caid_id }) => caid_id === cardonlyid);

  const tell = (): void => player.send('3.202', { infos: [...lords.values()] });
  /** A hero carries what its lord is now. */
  const update = (cardonlyid: number): void => {
    const hero = player.heroes.get(cardonlyid);
    if (!hero) return;
    const lord = wornBy(hero);
    player.updateHero({ cardonlyid, xingling: lord ? codeOf(lord) : 0 });
    player.strengthChanged(cardonlyid);
  };

  const call = (xid: number): number => {
    const row = rowOf(xid);
    if (!row || row['品质等级|d']) return Result.MISSING;
    if (lords.has(row['原型id|d'])) return Result.HERE;
    if (!pay(row['晋升消耗|s'].split('|')[0], row['资源消耗|s'])) return Result.TOO_FEW;
    lords.set(row['原型id|d'], { starid: xid, jyLv: 0, qhLv: 0, caid_id: 0 });
    return Result.CALLED;
  };
  const grow = (step: number, lord: pbStarKing): number => {
    const row = rowOf(lord.starid)!;
    const model = row['原型id|d'];
    if (step === Step.INTENSIFY) {
      const next = levelOf(model, lord.qhLv + 1);
      if (!next) return Result.TOP;
      if (lord.qhLv >= row['强化等级上限|d'] || next['觉醒星级要求|d'] > lord.jyLv) return Result.NOT_YET;
      if (!pay(next['消耗|s'], next['资源消耗|s'])) return Result.TOO_FEW;
      lord.qhLv++;
      return 0;
    }
    if (step === Step.AWAKEN) {
      const next = starOf(model, lord.jyLv + 1);
      if (!next) return Result.TOP;
      if (lord.jyLv >= row['觉醒星级上限|d'] || next['品质限制|d'] > row['品质等级|d']) return Result.NOT_YET;
      if (!pay(next['消耗|s'])) return Result.TOO_FEW;
      lord.jyLv++;
      return 0;
    }
    const next = rowOf(row['星灵晋升id|d']);
    if (!next) return Result.TOP;
    if (lord.qhLv < Number(next['晋升强化总等级限制|s'])) return Result.NOT_YET;
    if (!pay(next['晋升消耗|s'], next['资源消耗|s'])) return Result.TOO_FEW;
    lord.starid = next['星灵id|d'];
    return 0;
  };
  /** They go with heroes of their job that have the stars. */
  const fits = ({ starid }: pbStarKing, hero: stSingleCardInfo): boolean => {
    const form = player.row('mydb_cardobj_tbl', player.lifted(hero).cardid);
    return form?.['职业|d'] === rowOf(starid)?.['属性加成职业|d'] && form!['星级|d'] >= player.setting(FIRST_STAR);
  };
  /** Without a lord the hero goes alone again. */
  const wear = (xid: number, cardonlyid: number): number => {
    const hero = player.heroes.get(cardonlyid);
    const lord = [...lords.values()].find(({ starid }) => starid === xid);
    if (!hero) return Result.UNFIT;
    if (xid && !lord) return Result.CALL_FIRST;
    if (lord && !fits(lord, hero)) return Result.UNFIT;
    const before = wornBy(hero);
    const wearer = lord?.caid_id ?? 0;
    if (before) before.caid_id = 0;
    if (lord) lord.caid_id = cardonlyid;
    for (const id of new Set([cardonlyid, wearer])) if (id) update(id);
    return 0;
  };
  const operate = (type: number, starid: number, cardonlyid: number): number => {
    if (type === Step.CALL) return call(starid);
    if (type === Step.WEAR) return wear(starid, cardonlyid);
    const lord = [...lords.values()].find((each) => each.starid === starid);
    if (!lord || type < Step.CALL || type > Step.WEAR) return rowOf(starid) ? Result.CALL_FIRST : Result.MISSING;
    const result = grow(type, lord);
    if (!result && lord.caid_id) update(lord.caid_id);
    return result;
  };

  return {
    opensWith: 139, // 星君
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    // A lord of its job, if it is still free.
    dress: ({ cardonlyid }, level) => {
      if (level < OPENS) return;
      for (const row of player.table('mydb_xinglingjichu_tbl_utf8')) {
        const lord = { starid: row['星灵id|d'], jyLv: 0, qhLv: 0, caid_id: 0 };
        const hero = player.heroes.get(cardonlyid)!;
        if (row['品质等级|d'] || lords.has(row['原型id|d']) || wornBy(hero) || !fits(lord, hero)) continue;
        lords.set(row['原型id|d'], lord);
        wear(lord.starid, cardonlyid);
      }
    },
    login: tell,
    heroChanged: (hero) => {
      // Taken back to fewer stars, or turned into another.
      const lord = wornBy(hero);
      if (!lord || fits(lord, hero)) return;
      lord.caid_id = 0;
      tell();
      update(hero.cardonlyid);
    },
    heroGone: (hero) => {
      const lord = wornBy(hero);
      if (!lord) return;
      lord.caid_id = 0;
      tell();
    },
    adds: (hero) => {
      const lord = wornBy(hero);
      const row = lord && rowOf(lord.starid);
      if (!lord || !row) return {};
      const model = row['原型id|d'];
      const levels = numbers(levelOf(model, lord.qhLv)?.['属性|s']).map(
        ([type, value]) => `${type}_${Math.round(value * (1 + row['强化属性额外加成|d'] / WHOLE))}`,
      );
      const skill = [row['晋升技能id|d'], row['技能等级|d']] as const;
      return {
        attrs: [...levels, starOf(model, lord.jyLv)?.['属性|s']].filter(Boolean).join('|'),
        skills: [skill],
        opens: skill,
      };
    },
    '3.201': ({ cardonlyid, starid, type }) => {
      const result = operate(type, starid, cardonlyid);
      const isDone = !result || result === Result.CALLED;
      if (isDone) tell();
      player.send('3.201', { type, starid, cardonlyid, result });
    },
  };
});
