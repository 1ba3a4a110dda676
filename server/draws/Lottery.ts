import { Coin } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Player } from '../Player';
import type { Chance } from './draw';
import { draw } from './draw';
import { boughtWith } from './pools';

export interface LotteryRules {
  /** Pays for a draw. */
  readonly item: number;
  /** How many of it ten draws take at once, and one; else one each. */
  readonly prices?: { readonly one: number; readonly ten: number };
  /** Draws of a day that cost nothing, one at a time. */
  readonly free?: number;
  /**
   * Jade for one draw, while items are short, and how many draws of a day it may pay. Where the client asks first, jade buys
   * experience for heroes, and the draws come with it.
   */
  readonly jade?: { readonly price: number; readonly most?: number; readonly asks?: boolean };
  /** What is drawn with so many chances of all. */
  chances(): readonly Chance[];
  /** What comes at the latest with the draw of this number: one of these prizes. */
  sure?(): { readonly after: number; readonly prizes: readonly Chance[] };
}

export type LotteryPayment = 'free' | 'item' | 'jade';

interface Drawn {
  /** The player has them. */
  readonly prizes: readonly Chance[];
  /** Nothing was drawn: too little to pay with, no more draws for jade today, or no room. */
  readonly refused?: 'short' | 'capped' | 'full';
}

/** Draws of an event: free ones first, then for items, then for jade. */
export class Lottery {
  /** Of today. */
  free = 0;
  jade = 0;
  /** Since the event began. */
  count = 0;
  /** Since something came that is sure to come. */
  since = 0;

  constructor(
    private readonly _player: Player,
    private readonly _rules: LotteryRules,
  ) {}

  get hasFree(): boolean {
    return this.free < (this._rules.free ?? 0);
  }
  /** The player holds what one draw takes. */
  get hasItems(): boolean {
    const { item, prices } = this._rules;
    return this._player.count(item) >= (prices?.one ?? 1);
  }

  newDay(): void {
    this.free = this.jade = 0;
  }

  over(): void {
    this.newDay();
    this.count = this.since = 0;
  }

  /** Whoever says how they pay isn't charged otherwise. */
  draw(draws: number, by?: LotteryPayment): Drawn {
    const { _player: player } = this;
    const hasRoom = this._rules.chances().every(({ count, item }) => player.hasRoom(item, count * draws));
    const refused = hasRoom ? this._pay(draws, by) : 'full';
    if (refused) return { refused, prizes: [] };
    const prizes = Array.from({ length: draws }, () => {
      const prize = this._next();
      // What comes next may depend on what the player has.
      player.gain(`${prize.item}_${prize.count}`);
      return prize;
    });
    return { prizes };
  }

  private _pay(draws: number, by?: LotteryPayment): Drawn['refused'] {
    const { item, jade, prices } = this._rules;
    const price = (prices && (draws === 10 ? prices.ten : prices.one * draws)) ?? draws;
    const allows = (payment: LotteryPayment): boolean => !by || by === payment;
    if (draws === 1 && this.hasFree && allows('free')) {
      this.free++;
      return undefined;
    }
    if (allows('item') && this._player.pay(`${item}_${price}`)) return undefined;
    if (!jade || !allows('jade')) return 'short';
    if (this.jade + draws > (jade.most ?? Number.POSITIVE_INFINITY)) return 'capped';
    if (!this._player.pay(`${Coin.JADE}_${jade.price * draws}`)) return 'short';
    this.jade += draws;
    if (jade.asks) this._player.gain(boughtWith(this._player, draws));
    return undefined;
  }

  private _next(): Chance {
    const sure = this._rules.sure?.();
    this.count++;
    this.since++;
    const isDue = sure && this.since >= sure.after;
    const prize = draw(isDue ? sure.prizes : this._rules.chances(), Math.random());
    if (sure?.prizes.some(({ count, item }) => item === prize.item && count === prize.count)) this.since = 0;
    return prize;
  }
}
