import type { pbSaintMonsterCellInfo } from '#netData';
import type { Answers } from '#sample';
import { asList, BUSY, Mastery, numbers, Payment, Refusal, sample } from '#sample';

const CAMPS = [0, 1, 2, 3, 4, 5, 6];
const WORSHIP = 0;
const Ret = {
  emSaintMonsterOptRet_EC_WRONGCAMP: 2,
  emSaintMonsterOptRet_EC_MAX: 3,
  emSaintMonsterOptRet_EC_NOITEM: 4,
  emSaintMonsterOptRet_EC_NORES: 5,
  emSaintMonsterOptRet_EC_SUCC1: 6,
  emSaintMonsterOptRet_EC_SUCC2: 7,
  emSaintMonsterOptRet_EC_NEEDLEV: 8,
  emSaintMonsterOptRet_EC_NOCARD: 9,
  emSaintMonsterOptRet_EC_CARDCANTCOST: 11,
  emSaintMonsterOptRet_EC_NOCARDITEM: 12,
  emSaintMonsterOptRet_EC_CONDITION: 13,
} as const;
const reasons: Readonly<Record<number, number>> = {
  [Refusal.NO_HERO]: Ret.emSaintMonsterOptRet_EC_NOCARD,
  [Refusal.WRONG]: Ret.emSaintMonsterOptRet_EC_CONDITION,
  [Refusal.TOO_FEW]: Ret.emSaintMonsterOptRet_EC_NOCARDITEM,
};
const WHOLE = 10_000;
const MOST = 20;
/** Gifts for which an event asks at most. */
const MOST_ASKED = 120;
/** The level from which on players have visited the beasts once or twice. */
const OPENS = 40;
/** What they hold for them. */
const FIRST = '637840_20|637841_20|637842_20|637843_10|637844_10|637845_10|637846_8';

/** Each camp has a beast that strengthens all its heroes. */
export default sample((player): Answers => {
  const payment = new Payment(player);
  const beasts = new Map<number, pbSaintMonsterCellInfo>(
    CAMPS.map((camptype) => [camptype, { camptype, curlevel: 0, curexp: 0, currank: 0 }]),
  );
  const levelOf = (camp: number, level: number) =>
    player.rowWith('mydb_shengshou_tbl', { '阵营|d': camp, '等级|d': level });
  const gradeOf = (camp: number, grade: number) =>
    player.rowWith('mydb_shengshoushengjie_tbl', { '阵营|d': camp, '阶数|d': grade });
  const campOf = (cardid: number) => player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] ?? -1;
  const offerings = new Set(CAMPS.map((camp) => Number(levelOf(camp, 0)?.['祭拜消耗道具|s'].split('_')[0])));
  const changed = (camp: number): void => {
    for (const [id, { cardid }] of player.heroes) if (campOf(cardid) === camp) player.strengthChanged(id);
  };
  const isFed = ({ camptype, curexp, curlevel }: pbSaintMonsterCellInfo): boolean =>
    curexp >= (levelOf(camptype, curlevel)?.['祭拜次数|d'] ?? 0);
  const mastery = new Mastery(player, 'sacredAniUp', MOST_ASKED, () =>
    [...beasts.values()].every((beast) => isFed(beast) && !gradeOf(beast.camptype, beast.currank + 1)),
  );

  const worship = (beast: pbSaintMonsterCellInfo, chosen: number): number => {
    const row = levelOf(beast.camptype, beast.curlevel);
    if (!row || isFed(beast)) return Ret.emSaintMonsterOptRet_EC_MAX;
    const [item, count] = row['祭拜消耗道具|s'].split('_').map(Number);
    if (!item && (!chosen || !offerings.has(chosen))) return Ret.emSaintMonsterOptRet_EC_NOITEM;
    const offering = item || chosen;
    if (player.count(offering) < count) return Ret.emSaintMonsterOptRet_EC_NOITEM;
    if (!player.pay(`${offering}_${count}|${row['祭拜消耗资源|s']}`)) return Ret.emSaintMonsterOptRet_EC_NORES;
    beast.curexp++;
    // The last level has nothing above it: it stays full.
    if (isFed(beast) && levelOf(beast.camptype, beast.curlevel + 1)) {
      beast.curlevel++;
      beast.curexp = 0;
    }
    return Ret.emSaintMonsterOptRet_EC_SUCC1;
  };
  const rise = (beast: pbSaintMonsterCellInfo, heroes: readonly number[], items: readonly number[]): number => {
    const next = gradeOf(beast.camptype, beast.currank + 1);
    if (!next) return Ret.emSaintMonsterOptRet_EC_MAX;
    if (beast.curlevel < next['升阶等级要求|d']) return Ret.emSaintMonsterOptRet_EC_NEEDLEV;
    const price = { named: '', ofCamp: next['消耗卡牌|s'], items: next['升阶消耗道具|s'] };
    if (!asList(price.items).every(({ itemcount, itemid }) => player.count(itemid) >= Number(itemcount)))
      return Ret.emSaintMonsterOptRet_EC_NOITEM;
    const spent = { Parm1OnlyId: [], Parm1Item: [], Parm2OnlyId: heroes, Parm2Item: items };
    const refusal = payment.take(0, price, spent);
    // What a hero is doing has words of its own.
    if (refusal) return refusal >= BUSY ? refusal : (reasons[refusal] ?? Ret.emSaintMonsterOptRet_EC_CONDITION);
    beast.currank++;
    return Ret.emSaintMonsterOptRet_EC_SUCC2;
  };

  return {
    opensWith: 72, // 圣兽
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    login: () => player.send('14.2', { infos: [...beasts.values()] }),
    passes: () => mastery.passes(),
    shows: () => ({ saintmonsterinfo: [...beasts.values()] }),
    adds: ({ cardid }) => {
      const beast = beasts.get(campOf(cardid));
      const row = beast && levelOf(beast.camptype, beast.curlevel);
      if (!row) return {};
      const grade = gradeOf(beast.camptype, beast.currank);
      const boosts = new Map(numbers(grade?.['属性提升|s']).map(([type, value]) => [type, value]));
      const sums = new Map<number, number>();
      const add = (list: readonly number[][], times: number): void => {
        for (const [type, value] of list) sums.set(type, (sums.get(type) ?? 0) + value * times);
      };
      add(numbers(row['单次祭拜属性|s']), beast.curexp);
      add(numbers(row['总属性|s']), 1);
      const grown = Array.from(sums, ([type, value]) => `${type}_${value * (1 + (boosts.get(type) ?? 0) / WHOLE)}`);
      return { attrs: [...grown, grade?.['固定属性|s']].filter(Boolean).join('|') };
    },
    '14.1': ({ camptype, costcarditems, costcardonlyids, costitemid, opttype }) => {
      const beast = beasts.get(camptype);
      const standIns = costcarditems.flatMap(({ itemcount, itemid }) =>
        Array<number>(Math.min(MOST, Math.max(0, Number(itemcount)))).fill(itemid),
      );
      const code = !beast
        ? Ret.emSaintMonsterOptRet_EC_WRONGCAMP
        : opttype === WORSHIP
          ? worship(beast, costitemid)
          : rise(beast, costcardonlyids, standIns);
      const { curexp = 0, curlevel = 0, currank = 0 } = beast ?? {};
      player.result('14.1', code, {
        parm1: opttype,
        parm2: camptype,
        parm3: curlevel,
        parm4: curexp,
        parm5: currank,
      });
      if (code !== Ret.emSaintMonsterOptRet_EC_SUCC1 && code !== Ret.emSaintMonsterOptRet_EC_SUCC2) return;
      changed(camptype);
      player.did('sacredAniUp');
      mastery.step();
    },
  };
});
