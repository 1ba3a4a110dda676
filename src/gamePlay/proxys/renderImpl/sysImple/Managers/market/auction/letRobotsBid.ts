import type { Person } from '#sample';
import { oneOf } from '#sample';
import type { Auctions, Market } from './Auctions';

/** How likely a robot bids on an item within a second. */
const EAGER = 1 / 400;
/** How far robots go at most, as a part of the full price. */
const LIMIT = 0.8;

/** Any of them, for so many seconds. */
export function letRobotsBid(auctions: Auctions, market: Market, robots: readonly Person[], seconds: number): void {
  for (const lot of market.lots) {
    const rival: Person | undefined = oneOf(robots);
    const isWorth = lot.nextPrice <= LIMIT * lot.fullPrice;
    if (rival && !lot.soldAt && isWorth && !lot.isLedBy(rival) && Math.random() < 1 - (1 - EAGER) ** seconds)
      auctions.raise(market, lot, rival, lot.nextPrice);
  }
}
