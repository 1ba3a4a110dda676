import type { Row } from '#sample';
import { sample } from '#sample';
import { GrowthGiftOper } from './GrowthGiftOper';

const Ret = { ER_LOCKED: 2, ER_SUCC: 3, ER_HERO_ERR: 4, ER_NoPrize: 5 } as const;
/** Kinds of growth gifts: those of the last one belong to the arrival of a hero. */
const GiftKind = { PACK: 0, CUSTOM: 1, ARRIVAL: 2 } as const;
const SUB_TABS = [1, 2, 3] as const;
type Tier = Row<'mydb_ChengZhangLiBao_tbl'>;

/** Rewards the stars of heroes: of those that the player has locked, and of certain ones. */
export default sample((player) => {
  const rows = player.table('mydb_ChengZhangLiBao_tbl').filter((row) => row['成长礼包类型|d'] !== GiftKind.ARRIVAL);
  const packs = rows.filter((row) => row['成长礼包类型|d'] === GiftKind.PACK);
  const locked = new Map<number, number>();
  const freeGot = new Set<number>();
  const bought = new Map<number, number>();
  const signOf = (form: number): number => Math.floor(form / 100);
  const starOf = (form: number): number => player.row('mydb_cardobj_tbl', form)?.['星级|d'] ?? 0;
  /** The highest star of each hero so far: one who leaves or falls back takes no gift along. */
  const best = new Map<number, number>();
  const bestStar = (sign: number): number => {
    const forms = [...player.heroes.values()].map(({ cardid }) => cardid).filter((form) => signOf(form) === sign);
    const star = Math.max(best.get(sign) ?? 0, ...forms.map(starOf));
    best.set(sign, star);
    return star;
  };
  const isReached = (row: Tier): boolean => bestStar(signOf(row['英雄id|d'])) >= starOf(row['英雄id|d']);
  const tiersOf = (subTab: number, sign: number): readonly Tier[] =>
    rows.filter(
      (row) =>
        row['成长礼包类型|d'] === GiftKind.CUSTOM && row['子页签|d'] === subTab && sign > 0 && row['类型|d'] === sign,
    );
  const openTiers = (subTab: number): readonly Tier[] => tiersOf(subTab, locked.get(subTab) ?? 0).filter(isReached);
  const timesOf = (row: Tier): number => bought.get(row['序号|d']) ?? 0;
  const tell = () => {
    player.send('28.72', {
      herobaseid: SUB_TABS.map((subTab) => locked.get(subTab) ?? 0),
      stDzczGiftInfo: SUB_TABS.map((subTab) => ({
        infos: openTiers(subTab).map((row) => ({
          cardid: starOf(row['英雄id|d']),
          giftbuytime: timesOf(row),
          freeget: freeGot.has(row['序号|d']),
        })),
      })),
    });
    player.send('13.46', {
      infos: packs
        .filter(isReached)
        .map((row) => ({ heroid: row['英雄id|d'], free: freeGot.has(row['序号|d']), cost: timesOf(row) })),
    });
  };
  const claim = (gifts: readonly Tier[]): boolean => {
    const open = gifts.filter((row) => !freeGot.has(row['序号|d']));
    if (!open.length) return false;
    for (const row of open) freeGot.add(row['序号|d']);
    player.award(open.map((row) => row['免费奖励|s']).join('|'));
    return true;
  };
  const lock = (subTab: number, sign: number): number => {
    if (locked.get(subTab)) return Ret.ER_LOCKED;
    if (!tiersOf(subTab, sign).length) return Ret.ER_HERO_ERR;
    locked.set(subTab, sign);
    return Ret.ER_SUCC;
  };
  /** What a payment is for now. */
  const sold = (recharge: number): Tier | undefined =>
    [...SUB_TABS.flatMap(openTiers), ...packs.filter(isReached)].find(
      (row) => row['充值档位id|d'] === recharge && timesOf(row) < row['限购次数|d'],
    );
  return {
    login: tell,
    heroChanged: tell,
    sells: (recharge) => !rows.some((row) => row['充值档位id|d'] === recharge) || !!sold(recharge),
    paid: (recharge) => {
      const row = sold(recharge);
      if (!row) return;
      bought.set(row['序号|d'], timesOf(row) + 1);
      player.award(row['付费奖励|s']);
      tell();
    },
    '28.73': ({ cardonlyid: sign, operate, type }) => {
      let retCode = 0;
      if (operate === GrowthGiftOper.LOCK) retCode = lock(type, sign);
      else if (operate === GrowthGiftOper.GETFREE) retCode = claim(openTiers(type)) ? 0 : Ret.ER_NoPrize;
      player.send('28.74', { operate, retCode });
      tell();
    },
    '13.45': ({ heroid }) => {
      claim(packs.filter((row) => row['英雄id|d'] === heroid && isReached(row)));
      tell();
    },
  };
});
