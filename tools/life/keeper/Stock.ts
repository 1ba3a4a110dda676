import type { stBaseItemInfo } from '#netData';
import { sum } from '../sum';

const WEEK = 7;

/** Something that nobody needs as fast as it comes. */
export interface Pile {
  readonly item: number;
  /** So long it took to gather. */
  readonly weeks: number;
}

/** What has come on each day. */
export class Stock {
  /** By item, then by day. */
  private readonly _gains = new Map<number, number[]>();

  add(items: readonly stBaseItemInfo[], day: number): void {
    for (const { itemcount, itemid } of items) {
      const days = this._gains.get(itemid) ?? [];
      days[day] = (days[day] ?? 0) + Number(itemcount);
      this._gains.set(itemid, days);
    }
  }

  /** What still comes, and lies there for more than a week, the last one or a usual one: the largest first. */
  pilesOn(day: number, countOf: (item: number) => number): Pile[] {
    const piles = [...this._gains].map(([item, days]) => {
      const lastWeek = sum(days.slice(day - WEEK + 1));
      const usualWeek = (sum(days) * WEEK) / day;
      return { item, weeks: lastWeek ? countOf(item) / Math.max(lastWeek, usualWeek) : 0 };
    });
    return piles.filter(({ weeks }) => weeks > 1).sort((a, b) => b.weeks - a.weeks);
  }
}
