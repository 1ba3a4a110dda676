import type { Ware } from '#game';
import { MyLogicData, Period, QueryTools, ServerDate, StrTools, Texts, TplTable } from '#game';
import type { pbSpecialShopInfo } from '#netData';
import { RandShopPackTpl } from './RandShopPackTpl';
import type { RandShopTpl } from './RandShopTpl';

/** How a random shop is filled anew: by itself, or for what the player gives. */
export const Refresh = { REF_DAY: 1, REF_ITEM: 2, REF_COIN: 4, REF_WEEK: 8, REF_MONTH: 16, REF_FREE: 32 } as const;

/** One slot as it is filled now. */
export interface RandGoods extends Ware {
  /** Of the slot. */
  readonly id: number;
  /** Of the shop. */
  readonly type: number;
  /** Out of which it was filled. */
  readonly pack: number;
}

const DAY = 86_400;
/** Weeks are counted from a Thursday. */
const MONDAY = 3 * DAY;

export const isReached = ({ dwOpenDay, dwOpenLev }: RandShopTpl): boolean =>
  MyLogicData.getLevel() >= dwOpenLev && MyLogicData.data.openSrvDay > dwOpenDay;

/** What such a shop still waits for. */
export const whenReached = ({ dwOpenDay, dwOpenLev }: RandShopTpl): string =>
  MyLogicData.getLevel() < dwOpenLev
    ? StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [dwOpenLev])
    : StrTools.getLocalText(Texts.OPENS_ON_DAY, [dwOpenDay + 1]);

/** Of the rows of one shop, that of the highest band which the level reaches. */
export function bandOf(rows: readonly RandShopTpl[], level: number): RandShopTpl {
  const reached = rows.filter(({ lev }) => lev <= level);
  return reached.reduce((best, row) => (row.lev > best.lev ? row : best), reached[0] ?? rows[0]);
}

export function slotsOf(shop: RandShopTpl, { items }: pbSpecialShopInfo): RandGoods[] {
  const slots = shop.items.split('|').map((slot) => slot.split('_').map(Number));
  return items.map(({ buyedcount, itemcount, itemid, itempack }, id) => {
    const [, limit = 0, discount = 0, vip = 0, most = 0] = slots[id] ?? [];
    return {
      id,
      type: shop.type,
      pack: itempack,
      bought: buyedcount,
      limit,
      most,
      period: periodOf(shop),
      item: QueryTools.readItemTemplate({ dwBaseId: itemid, dwCount: Number(itemcount) }),
      cost: priceOf(itempack, itemid),
      lock: vip > MyLogicData.VipLev ? `${StrTools.getVIPStr(vip)}可购` : '',
      mark: discount ? StrTools.getLocalText(DISCOUNT, [discount / 1000]) : '',
    };
  });
}

/** Whether an item can lie on its shelf. */
export const maySell = ({ items }: RandShopTpl, item: number): boolean => {
  const packs = items.split('|').map((slot) => Number.parseInt(slot, 10));
  return TplTable.getTbl(RandShopPackTpl)
    .getFlattenList()
    .some(
      (row) => packs.includes(row.packID) && row.items.split('|').some((each) => Number.parseInt(each, 10) === item),
    );
};

/** Seconds until it is filled anew by itself. */
export function untilRefill({ resetType }: RandShopTpl, now: number): number {
  const local = now + 3600 * ServerDate.zone;
  if (resetType & Refresh.REF_DAY) return DAY - (local % DAY);
  if (resetType & Refresh.REF_WEEK) return 7 * DAY - ((local + MONDAY) % (7 * DAY));
  // Thirty days each, whatever the calendar says.
  return 30 * DAY - (local % (30 * DAY));
}

const DISCOUNT = 2221; // &0&折

function periodOf({ resetType }: RandShopTpl): number {
  if (resetType & Refresh.REF_DAY) return Period.DAY;
  return resetType & Refresh.REF_WEEK ? Period.WEEK : Period.ROUND;
}

function priceOf(packID: number, item: number): Ware['cost'] {
  const pack = TplTable.getTbl(RandShopPackTpl)
    .getFlattenList()
    .find((row) => row.packID === packID);
  const entry = pack?.items.split('|').find((each) => Number(each.split('_')[0]) === item);
  return { type: pack?.cost1 || pack?.cost2 || 0, value: Number(entry?.split('_')[3] ?? 0) };
}
