import type { Card } from '#game';
import type { stTakeawayOrder } from '#netData';
import type { OrderTpl } from './OrderTpl';

/** Ways to new orders. */
export const Refresh = { FREE: 0, BY_YB: 1, BY_ITEM: 2 } as const;
/** Orders on the board; a privilege adds to them. */
export const ORDERS = 6;
/** The quality of orders that are too good to be lost without a question. */
export const GOOD = 3;

/** In the order of the board: what can be claimed stands first. */
export const OrderState = { RUNNING: 0, WAITING: 1, DONE: 2 } as const;

export interface Order {
  readonly tpl: OrderTpl;
  readonly data: stTakeawayOrder & { readonly state: number };
}

export function stateOf({ nSec, nState }: stTakeawayOrder, now: number): number {
  if (nSec - now > 0) return OrderState.RUNNING;
  return nState ? OrderState.DONE : OrderState.WAITING;
}

export const byUrgency = (a: Order, b: Order): number =>
  b.data.state - a.data.state || b.tpl.quality - a.tpl.quality || a.tpl.id - b.tpl.id;

/** The weakest who will do: one for each job asked for, and at least one. */
export function pickFor({ jobs, reqQua }: OrderTpl, free: readonly Card[]): Card[] | null {
  const fit = free.filter(({ Star }) => Star >= reqQua).sort((a, b) => a.Cp - b.Cp);
  if (!jobs.length) return fit.length ? [fit[0]] : null;
  const picked = jobs.map((job) => fit.find((card) => card.job === job));
  return picked.includes(undefined) ? null : (picked as Card[]);
}

/** Jewels for an order that is to end at once: so many for each part of an hour begun. */
export const hurryPrice = (rest: number, { base, price, space }: Record<'base' | 'price' | 'space', number>): number =>
  price * (1 + Math.ceil(Math.max(0, rest / 60 - base) / space));
