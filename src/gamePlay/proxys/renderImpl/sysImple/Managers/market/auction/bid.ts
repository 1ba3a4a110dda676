import type { Asked } from '#game';
import type { Player } from '#sample';
import type { Auctions } from './Auctions';
import { Status } from './Auctions';
import type { RestSale } from './RestSale';

const Ret = {
  eAuctionRet_SUCCESS: 0,
  eAuctionRet_NoSaleItem: 1,
  eAuctionRet_NoClan: 2,
  eAuctionRet_NotOpen: 3,
  eAuctionRet_Close: 4,
  eAuctionRet_CanNotBuyOtherClan: 5,
  eAuctionRet_CanNotReprice: 6,
  eAuctionRet_PriceOut: 7,
  eAuctionRet_NoRes: 8,
  eAuctionRet_OverMaxPrice: 9,
  eAuctionRet_IsSaled: 10,
};

/** The player bids, at the auction of their guild or at that of all: gives what the server says of it. */
export function bid(player: Player, auctions: Auctions, rest: RestSale, asked: Asked<'6.143'>): number {
  const { clanID, itemOnlyID, newPrice, status } = asked;
  const market = rest.isHeld ? rest.stallOf(Number(clanID)) : auctions.own;
  if (!market) return rest.isHeld ? Ret.eAuctionRet_NoSaleItem : Ret.eAuctionRet_NoClan;
  if (market.status === Status.CLOSED) return Ret.eAuctionRet_NotOpen;
  // The next auction numbers its lots anew: the bid would buy something else.
  if (Number(status) !== market.status) return Ret.eAuctionRet_Close;
  if (Number(clanID) !== market.guild.id || auctions.isGuestAt(market)) return Ret.eAuctionRet_CanNotBuyOtherClan;
  const lot = market.lots.find(({ id }) => `${id}` === `${itemOnlyID}`);
  if (!lot) return Ret.eAuctionRet_NoSaleItem;
  if (lot.soldAt) return Ret.eAuctionRet_IsSaled;
  const price = Number(newPrice);
  const leads = lot.isLedBy(player);
  if (price > lot.fullPrice) return Ret.eAuctionRet_OverMaxPrice;
  if (leads && price < lot.fullPrice) return Ret.eAuctionRet_CanNotReprice;
  if (!Number.isInteger(price) || price < Math.min(lot.fullPrice, lot.nextPrice)) return Ret.eAuctionRet_PriceOut;
  // Whoever leads has paid a part already.
  if (!player.stake(lot.costOf(leads ? price - lot.price : price))) return Ret.eAuctionRet_NoRes;
  auctions.raise(market, lot, player, price);
  auctions.tellAll(market, [lot]);
  auctions.note(market);
  player.did('auction');
  return Ret.eAuctionRet_SUCCESS;
}
