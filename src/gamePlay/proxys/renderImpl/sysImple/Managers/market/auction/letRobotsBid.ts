import type { Person } from '#sample';
import { oneOf } from '#sample';
import type { Auctions, Market } from './Auctions';
import type { Lot } from './Lot';

/** How likely a robot bids on an item within a second. */
const EAGER = 1 / 400;
/** How far robots go at most, as a part of the full price. */
const LIMIT = 0.8;
/** Seconds in which a lot is raised once at most. */
const PACE = 60;

/** Any of them, for so many seconds. */
export function letRobotsBid(auctions: Auctions, market: Market, robots: readonly Person[], seconds: number): void {
  const raised = new Set<Lot>();
  for (let left = seconds; left > 0; left -= PACE)
    for (const lot of market.lots) {
      const rival: Person | undefined = oneOf(robots);
      const isWorth = lot.nextPrice <= LIMIT * lot.fullPrice;
      const chance = 1 - (1 - EAGER) ** Math.min(left, PACE);
      if (!rival || lot.soldAt || !isWorth || lot.isLedBy(rival) || Math.random() >= chance) continue;
      auctions.raise(market, lot, rival, lot.nextPrice);
      raised.add(lot);
    }
  // Clients take one changed item at a time.
  for (const lot of raised) auctions.tellAll(market, [lot]);
}
