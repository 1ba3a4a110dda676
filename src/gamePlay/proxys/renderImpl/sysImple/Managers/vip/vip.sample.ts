/*
 * Plays the server's side of the VIP messages for a sample player. The exp, the claimed levels and
 * the bought gifts live in the closure, while the level and the daily mark are on `player.vip`.
 * Each handler checks first, then marks and awards, and then tells the client the new state.
 */
import type { Row } from '#sample';
import { fenOf, JADE, sample } from '#sample';

type Gift = Row<'mydb_viplibao_tbl'>;

const BY_JADE = 1;
const BY_MONEY = 2;
const Buying = { DONE: 1, LOW_VIP: 2, TOO_DEAR: 3, BOUGHT: 4, UNKNOWN: 5 } as const;
const Welfare = { DONE: 0, TAKEN: 1, NONE: 2 } as const;
/** The bag, by its type. */
const BAG = 3;
/** Fen for one premium currency. */
const RATE = 10;

/**
 * Packs ids into one number, a bit each: 1 and 3 give 2 + 8 = 10. A set has no duplicates, so no
 * bit is added twice.
 */
const bitsOf = (ids: ReadonlySet<number>): number => [...ids].reduce((sum, id) => sum + 2 ** id, 0);

/** What players pay raises their VIP level, which has gifts once, every day, and for sale. */
export default sample((player) => {
  const levels = player.table('mydb_vipconfig_tbl');
  const claimed = new Set<number>();
  const gifts = new Set<number>();
  let exp = 0;
  const tell = () => {
    const { level } = player.vip;
    player.send('2.22', { viplevel: level, vipexp: exp, nVipYBPrize: bitsOf(claimed) });
    player.send('3.14', { btBagType: BAG, btMaxSlots: player.bagPlaces });
  };
  const tellGifts = () => player.send('13.31', { vipgiftlog: bitsOf(gifts) });
  const soldFor = (recharge: number): Gift | undefined =>
    player.rowWith('mydb_viplibao_tbl', { '礼包类型|d': BY_MONEY, '现价|d': recharge });
  const refusalOf = (gift: Gift | undefined): number => {
    if (!gift) return Buying.UNKNOWN;
    if (gifts.has(gift['编号|d'])) return Buying.BOUGHT;
    return player.vip.level < gift['需求VIP|d'] ? Buying.LOW_VIP : Buying.DONE;
  };
  const deliver = (gift: Gift): void => {
    gifts.add(gift['编号|d']);
    player.award(gift['礼包奖励|s']);
  };
  return {
    login: () => {
      tell();
      tellGifts();
    },
    newDay: () => {
      player.vip.daily = 0;
    },
    sells: (recharge) => {
      const gift = soldFor(recharge);
      // A recharge that no gift is tied to can be sold freely; a tied one is refused when the gift
      // is bought already or the level is too low.
      return !gift || refusalOf(gift) === Buying.DONE;
    },
    paid: (recharge) => {
      exp += fenOf(player, recharge) / RATE;
      // Exp is counted in premium currency, so 600 fen add 60. The last row within reach wins,
      // which needs the rows in rising order and a first row that asks for 0.
      player.vip.level = levels.findLast((row) => row['充值元宝数量|d'] <= exp)!['vip等级|d'];
      const gift = soldFor(recharge);
      if (gift) deliver(gift);
      tell();
      if (gift) tellGifts();
    },
    '2.23': ({ index }) => {
      const row = levels.find((each) => each['vip等级|d'] === index);
      const isOpen = !!row && index <= player.vip.level && !claimed.has(index);
      player.send('2.24', { thecode: isOpen ? 0 : 1 });
      if (!isOpen) return;
      claimed.add(index);
      player.award(row['奖励礼包|s']);
      tell();
    },
    '13.30': ({ index }) => {
      const gift = player.row('mydb_viplibao_tbl', index);
      // A gift sold for money is answered as unknown here, since it is delivered by `paid`.
      let code = gift?.['礼包类型|d'] === BY_JADE ? refusalOf(gift) : Buying.UNKNOWN;
      // Payment is tried after the other checks, so a refused request costs nothing.
      if (code === Buying.DONE && !player.pay(`${JADE}_${gift!['现价|d']}`)) code = Buying.TOO_DEAR;
      if (code === Buying.DONE) deliver(gift!);
      player.result('13.30', code, { parm1: bitsOf(gifts) });
    },
    '13.34': () => {
      const items = player.row('mydb_vipconfig_tbl', player.vip.level)?.['每日福利|s'];
      // A level without a daily gift answers NONE, even if the mark is set.
      if (player.vip.daily || !items) return player.result('13.34', items ? Welfare.TAKEN : Welfare.NONE);
      player.vip.daily = 1;
      player.award(items);
      player.result('13.34', Welfare.DONE);
    },
  };
});
