import type { Int64, pbAuctionSaleInfo, stAuctionSaleItem, stClanAuctionSaleItem } from '#netData';
import { MarketTpl } from './MarketTpl';

export const MarketStatus = { GUILD: 2, ALL: 3 } as const;
/** The list of all kinds. */
export const ALL_TYPES = 0;

/** An auction item as the market lists it, with all that a bid needs. */
export interface MarketEntry {
  readonly item: stAuctionSaleItem;
  readonly tpl: MarketTpl;
  readonly platID: number;
  readonly zoneID: number;
  readonly clanID: Int64;
  readonly saleID: number;
  readonly itemOnlyID: Int64;
  readonly endTime: number;
  readonly status: number;
}

export type MarketDic = Map<number, MarketEntry[]>;

const isOpen = ({ isLose, isSaled }: stAuctionSaleItem): boolean => !isSaled && !isLose;
const isSame = (a: Int64, b: Int64): boolean => `${a}` === `${b}`;

function entryOf(
  item: stAuctionSaleItem,
  { clanID, platID, zoneID }: stClanAuctionSaleItem,
  { endTime, status }: pbAuctionSaleInfo,
): MarketEntry | null {
  const tpl = MarketTpl.queryById(item.saleID);
  const { itemOnlyID, saleID } = item;
  return tpl && { item, tpl, platID, zoneID, clanID, saleID, itemOnlyID, endTime, status };
}

/** What can be bid on, by kind. */
export function getMarketInfoDic(info: pbAuctionSaleInfo): MarketDic {
  const entries = info.clanSaleItem.flatMap((clan) =>
    clan.saleItem.filter(isOpen).flatMap((item) => entryOf(item, clan, info) ?? []),
  );
  const dic: MarketDic = new Map([[ALL_TYPES, entries]]);
  for (const entry of entries) dic.set(entry.tpl.itemType, [...(dic.get(entry.tpl.itemType) ?? []), entry]);
  return dic;
}

/** Puts a changed item into a list: what is sold or dropped leaves it. */
export function spliceMarkItem(item: stAuctionSaleItem, list: MarketEntry[], clanID: Int64): void {
  const at = list.findIndex((entry) => isSame(entry.itemOnlyID, item.itemOnlyID) && isSame(entry.clanID, clanID));
  if (at < 0) return;
  if (isOpen(item)) list[at] = { ...list[at], item };
  else list.splice(at, 1);
}

/** Takes one changed item, the first of the last guild, into what is held. */
export function reMarketInfoDic(news: pbAuctionSaleInfo, held: pbAuctionSaleInfo, dic: MarketDic): pbAuctionSaleInfo {
  const clan = news.clanSaleItem.at(-1);
  const item = clan?.saleItem[0];
  if (!clan || !item) return held;
  const kind = MarketTpl.queryById(item.saleID)?.itemType ?? ALL_TYPES;
  for (const list of new Set([dic.get(kind), dic.get(ALL_TYPES)])) if (list) spliceMarkItem(item, list, clan.clanID);
  const clanSaleItem = held.clanSaleItem.map((each) =>
    isSame(each.clanID, clan.clanID)
      ? { ...each, saleItem: each.saleItem.map((old) => (isSame(old.itemOnlyID, item.itemOnlyID) ? item : old)) }
      : each,
  );
  return { ...held, clanSaleItem };
}

/** What the next bid is. Nobody pays more than what ends the auction. */
export const nextPrice = ({ item, tpl }: MarketEntry): number =>
  Math.min(tpl.fixedPiece[1], item.auctionPlayer ? Number(item.price) + tpl.oncePrice[1] : tpl.startPrice[1]);

/** What somebody who leads has paid for it already. */
export const stakeOf = ({ item }: MarketEntry, player: Int64): number =>
  item.auctionPlayer && isSame(item.auctionPlayer.playerID, player) ? Number(item.price) : 0;

interface BonusRates {
  /** Of 1. */
  readonly rate: number;
  /** For each member who joined. */
  readonly cap: number;
  readonly base: number;
}

/** A guild's share of what its auction brings. */
export function bonusOf(info: pbAuctionSaleInfo, joined: number, { base, cap, rate }: BonusRates): number {
  if (!joined) return 0;
  const bids = info.clanSaleItem.flatMap(({ saleItem }) => saleItem.filter(({ auctionPlayer }) => auctionPlayer));
  const total = bids.reduce((sum, { price }) => sum + Number(price), 0);
  return Math.floor(Math.min(cap * joined, (total + base) * rate));
}
