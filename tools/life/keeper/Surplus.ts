import { StarNeeds } from '../heroes/StarNeeds';
import type { Keeper } from '../Keeper';

/** What counts how far somebody has come, and buys nothing. */
const scores = [
  701019, // 日课令分
  701020, // 征战令分
];

/** What lies there and is for nothing that comes next. */
export class Surplus {
  private readonly _needs = new StarNeeds(this._keeper);

  constructor(private readonly _keeper: Keeper) {}

  of(item: number): number {
    if (scores.includes(item)) return 0;
    const count = this._keeper.count(item);
    // Pieces wait until they are a whole hero.
    const whole = this._keeper.role.rowWith('mydb_suipian_tbl', { '碎片ID|d': item })?.['消耗数量|d'] ?? 0;
    return count < whole ? 0 : Math.max(0, count - this._needs.wants(item));
  }
}
