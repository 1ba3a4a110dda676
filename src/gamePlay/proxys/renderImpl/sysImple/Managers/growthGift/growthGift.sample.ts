import type { Row } from '#sample';
import { StepGifts, sample } from '#sample';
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
  const gifts = new StepGifts(
    player,
    rows,
    (row) => row['充值档位id|d'],
    () => [...SUB_TABS.flatMap(openTiers), ...packs.filter(isReached)],
  );
  const tell = () => {
    player.send('28.72', {
      herobaseid: SUB_TABS.map((subTab) => locked.get(subTab) ?? 0),
      stDzczGiftInfo: SUB_TABS.map((subTab) => ({
        infos: openTiers(subTab).map((row) => ({
          cardid: starOf(row['英雄id|d']),
          giftbuytime: gifts.timesBought(row),
          freeget: gifts.isTaken(row),
        })),
      })),
    });
    player.send('13.46', {
      infos: packs
        .filter(isReached)
        .map((row) => ({ heroid: row['英雄id|d'], free: gifts.isTaken(row), cost: gifts.timesBought(row) })),
    });
  };
  const lock = (subTab: number, sign: number): number => {
    if (locked.get(subTab)) return Ret.ER_LOCKED;
    if (!tiersOf(subTab, sign).length) return Ret.ER_HERO_ERR;
    locked.set(subTab, sign);
    return Ret.ER_SUCC;
  };
  return {
    login: tell,
    heroChanged: tell,
    sells: (recharge) => gifts.sells(recharge),
    paid: (recharge) => {
      if (gifts.paid(recharge)) tell();
    },
    '28.73': ({ cardonlyid: sign, operate, type }) => {
      let retCode = 0;
      if (operate === GrowthGiftOper.LOCK) retCode = lock(type, sign);
      else if (operate === GrowthGiftOper.GETFREE) retCode = gifts.claim(openTiers(type)) ? 0 : Ret.ER_NoPrize;
      player.send('28.74', { operate, retCode });
      tell();
    },
    '13.45': ({ heroid }) => {
      gifts.claim(packs.filter((row) => row['英雄id|d'] === heroid && isReached(row)));
      tell();
    },
  };
});
