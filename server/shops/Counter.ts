import { weekOf } from '../game/calendar';
import { multiplied } from '../lists';
import type { Player } from '../Player';

/** When a limit begins anew, as the shops' tables number it. */
const Period = { DAY: 1, WEEK: 2, MONTH: 3 } as const;

export const Sale = { DONE: 0, MISSING: 1, SOLD_OUT: 2, TOO_DEAR: 3 } as const;

/** A row of any shop's table. */
export interface Offer {
  readonly id: number;
  /** What one purchase takes and gives: "701002_90". Nothing is free. */
  readonly price: string;
  readonly goods: string;
  /** Purchases in a period; 0 or less for no end. */
  readonly limit: number;
  readonly period: number;
  /** The most that one request may take; 0 for any number. */
  readonly most?: number;
}

/** Sells to one player, and remembers how often until each limit begins anew. */
export class Counter {
  private readonly _sold = new Map<
    number,
    { readonly count: number; readonly since: number; readonly period: number }
  >();

  constructor(private readonly _player: Player) {}

  /** In the present period. */
  bought(id: number): number {
    const sold = this._sold.get(id);
    return sold && sold.since === this._begun(sold.period) ? sold.count : 0;
  }

  /** All that was bought in the present periods. */
  get log(): { readonly id: number; readonly count: number }[] {
    return [...this._sold.keys()].map((id) => ({ id, count: this.bought(id) })).filter(({ count }) => count > 0);
  }

  /** Answers with one of `Sale`. */
  sell(offer: Offer | undefined, times: number): number {
    if (!offer || !Number.isInteger(times) || times < 1 || (offer.most && times > offer.most)) return Sale.MISSING;
    const { goods, id, limit, period, price } = offer;
    const count = this.bought(id) + times;
    if (limit > 0 && count > limit) return Sale.SOLD_OUT;
    if (price && !this._player.pay(multiplied(price, times))) return Sale.TOO_DEAR;
    this._sold.set(id, { count, since: this._begun(period), period });
    this._player.gain(multiplied(goods, times));
    this._player.did('shopBuy', times);
    return Sale.DONE;
  }

  forget(ids: Iterable<number>): void {
    for (const id of ids) this._sold.delete(id);
  }

  /** The server second at which the present one is over. */
  endOf(period: number): number {
    if (!this._begun(period)) return Number.POSITIVE_INFINITY;
    let day = this._player.today;
    while (this._begun(period, day) === this._begun(period)) day++;
    return this._player.beginOf(day);
  }

  private _begun(period: number, day = this._player.today): number {
    if (period === Period.DAY) return day;
    if (period === Period.WEEK) return weekOf(day);
    if (period !== Period.MONTH) return 0;
    // The middle of the server's day is the same date everywhere near.
    const date = new Date((this._player.beginOf(day) + 43_200) * 1000);
    return 12 * date.getUTCFullYear() + date.getUTCMonth();
  }
}
