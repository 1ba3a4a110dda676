import type { stLuckyFishPlayer } from '#netData';

/** Purchases for each further winner. */
const EACH = 100;
/** Winners of a day at most. */
const MOST = 6;
/** Seconds from the beginning of a day to the draw. */
export const DRAW_AT = 79_200;
const DAY = 86_400;

export const winnersFor = (purchases: number): number => Math.min(Math.floor(purchases / EACH) + 1, MOST);

/** Purchases until there is one winner more; 0 when there are all. */
export const missingFor = (purchases: number): number =>
  purchases >= EACH * (MOST - 1) ? 0 : EACH - (purchases % EACH);

/** Seconds until the draw of a day, counted from 0; none before the day begins: the one before was just drawn. */
export function secondsToDraw(begin: number, round: number, now: number): number {
  const passed = now - begin - DAY * round;
  return passed > 0 ? Math.max(0, DRAW_AT - passed) : 0;
}

export type WinnerPlace = stLuckyFishPlayer | { readonly isAsk: true } | { readonly isLock: true };

/** The places of a day: winners, those still to be drawn, and those that aren't open. */
export const placesFor = (winners: readonly stLuckyFishPlayer[], open: number): readonly WinnerPlace[] =>
  Array.from({ length: MOST }, (_, i) => (i >= open ? { isLock: true } : (winners[i] ?? { isAsk: true })));
