import type { Pile } from './keeper/Stock';
import type { LivedDay } from './LivedDay';

/** What came of one luck. */
export interface LivedLife {
  readonly luck: number;
  readonly days: readonly LivedDay[];
  readonly piles: readonly Pile[];
}
