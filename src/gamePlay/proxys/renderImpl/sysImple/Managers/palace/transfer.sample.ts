/*
 * Plays the server's part for hero transfers. The ordinary kind uses up copies of the wanted hero,
 * the super kind only items. Both find the target form with `targetOf`, ask `busyCode`, pay, and
 * only then change heroes inside `tell`, so a refusal at any step leaves everything in place. What
 * comes back is sent as 28.43 before the result code goes out as 2.128.
 */
import type { stSingleCardInfo } from '#netData';
import type { Row } from '#sample';
import { busyCode, Investment, sample } from '#sample';

/** For a few transfers. */
const GIFT = '206020_30';
/**
 * Keys for `player.setting`, which yields the item's id; they are not item ids themselves.
 */
const ITEM = 607; // 英雄普通转移用的道具
const SUPER_ITEM = 752; // 英雄超级转移用的道具
const LOWEST_STAR = 1375; // 英雄转移来源的最低星级
/**
 * Sent as `thecode`; 0 means that the transfer went through.
 */
const Refusal = { NO_HERO: 1, NEVER: 2, OTHER_STAR: 3, TOO_FEW: 4, SUPER_ONLY: 8 } as const;

type Form = Row<'mydb_cardobj_tbl'>;

/** Turns heroes into others of the same star. Whatever isn't paid exactly changes nothing. */
export default sample((player) => {
  const invested = new Investment(player);
  const heroes = player.table('mydb_cardobj_tbl');
  const formOf = (cardid: number): Form | undefined => player.row('mydb_cardobj_tbl', cardid);
  // Relies on the table's order: the first row with the sign counts as the first form.
  const firstOf = (sign: number): Form | undefined => heroes.find((row) => row['英雄标识|d'] === sign);
  /** The same star of another hero; a number is why not. */
  const targetOf = (source: stSingleCardInfo | undefined, sign: number): Form | number => {
    const form = source && formOf(source.cardid);
    if (!form) return Refusal.NO_HERO;
    const [from, to] = [form['英雄标识|d'], sign].map((each) => player.row('mydb_HeroMap_tbl', each));
    const canBoth = [from, to].every((shown) => shown?.['是否可继承|d'] === 1);
    // Both must be inheritable, differ from each other and share the same popularity type.
    if (!canBoth || from === to || from?.['热度类型|s'] !== to?.['热度类型|s']) return Refusal.NEVER;
    if (form['星级|d'] < player.setting(LOWEST_STAR)) return Refusal.NEVER;
    const target = heroes.find((row) => row['英雄标识|d'] === sign && row['星级|d'] === form['星级|d']);
    return target ?? Refusal.OTHER_STAR;
  };
  const turn = (cardonlyid: number, target: Form): void =>
    player.updateHero({ cardonlyid, cardid: target['英雄ID|d'] });
  /** Shows all that comes back meanwhile. */
  const tell = (deed: () => void): void => {
    // The deed runs inside `gainsOf`, so only gains made during it are reported.
    const infos = player.gainsOf(deed);
    if (infos.length) player.send('28.43', { infos });
  };

  const transfer = (id: number, used: readonly number[]): number => {
    const source = player.heroes.get(id);
    // Ids that the player doesn't own drop out here, which the length check below notices.
    const copies = used.flatMap((each) => player.heroes.get(each) ?? []);
    // The request names no target: the first copy decides it. Without copies the sign is 0.
    const sign = formOf(copies[0]?.cardid)?.['英雄标识|d'] ?? 0;
    const target = targetOf(source, sign);
    if (typeof target === 'number') return target;
    const cost = player.table('mydb_zhihuan_tbl').find((row) => row['星级|d'] === target['星级|d']);
    if (!cost) return Refusal.SUPER_ONLY;
    const first = firstOf(sign)?.['英雄ID|d'];
    // Catches repeated ids and the source among its own copies. For source 5 and used [7, 7] the
    // set has 2 entries, so 1 is expected but 2 copies were found.
    const isExact = used.length === cost['消耗本体|d'] && copies.length === new Set([id, ...used]).size - 1;
    if (!isExact || copies.length < used.length || copies.some(({ cardid }) => cardid !== first))
      return Refusal.TOO_FEW;
    const refusal = busyCode(player, [id], 'transfer') || busyCode(player, used);
    if (refusal) return refusal;
    // Paying comes after all checks, as nothing later can refuse.
    if (!player.pay(`${player.setting(ITEM)}_${cost['消耗道具|d']}`)) return Refusal.TOO_FEW;
    // Read before `turn` gives the hero its new form; afterwards the old sign would be lost.
    const own = firstOf(formOf(source!.cardid)!['英雄标识|d'])!['英雄ID|d'];
    tell(() => {
      invested.useUp(used);
      turn(id, target);
      player.gain(`${own}_${used.length}`);
    });
    return 0;
  };
  const transferSuper = (id: number, sign: number): number => {
    const target = targetOf(player.heroes.get(id), sign);
    if (typeof target === 'number') return target;
    const price = target['超级继承消耗|d'];
    const refusal = busyCode(player, [id], 'transfer');
    if (refusal) return refusal;
    // A price of 0 skips the payment altogether.
    if (price > 0 && !player.pay(`${player.setting(SUPER_ITEM)}_${price}`)) return Refusal.TOO_FEW;
    tell(() => turn(id, target));
    return 0;
  };

  return {
    opensWith: 65, // 英雄殿
    begin: () => player.gain(GIFT),
    '2.127': ({ srconlyid, itemcards }) => player.send('2.128', { thecode: transfer(srconlyid, itemcards) }),
    '2.149': ({ srconlyid, tarBelongtype }) =>
      player.send('2.128', { thecode: transferSuper(srconlyid, tarBelongtype) }),
  };
});
