import type { Pledge } from '../Answers';
import type { Player } from '../Player';

interface Gift {
  readonly '序号|d': number;
  readonly '免费奖励|s': string;
  readonly '付费奖励|s': string;
  readonly '限购次数|d': number;
}

/** Gifts for the steps that a hero has reached: each brings something once, and has a pack for money. */
export class StepGifts<G extends Gift> {
  private readonly _taken = new Set<number>();
  private readonly _bought = new Map<number, number>();

  /** `_payment` names the row of the payments for a gift's pack, `_reached` gives the gifts that the player can have now. */
  constructor(
    private readonly _player: Player,
    private readonly _all: readonly G[],
    private readonly _payment: (gift: G) => number,
    private readonly _reached: () => readonly G[],
  ) {}

  isTaken(gift: G): boolean {
    return this._taken.has(gift['序号|d']);
  }

  timesBought(gift: G): number {
    return this._bought.get(gift['序号|d']) ?? 0;
  }

  isForSale(gift: G): boolean {
    return this.timesBought(gift) < gift['限购次数|d'];
  }

  /** What is left of them counts as taken: gives its items, nothing when there is none. */
  take(gifts: readonly G[]): string {
    const left = gifts.filter((gift) => !this.isTaken(gift));
    for (const gift of left) this._taken.add(gift['序号|d']);
    return left.map((gift) => gift['免费奖励|s']).join('|');
  }

  /** False when nothing was left. */
  claim(gifts: readonly G[]): boolean {
    const items = this.take(gifts);
    if (items) this._player.award(items);
    return items !== '';
  }

  sells(recharge: number, until = Number.POSITIVE_INFINITY): boolean | Pledge {
    if (!this._all.some((gift) => this._payment(gift) === recharge)) return true;
    const gift = this._soldFor(recharge);
    return !!gift && { until, items: gift['付费奖励|s'], left: gift['限购次数|d'] - this.timesBought(gift) };
  }

  /** False when it was for something else. */
  paid(recharge: number): boolean {
    const gift = this._soldFor(recharge);
    if (!gift) return false;
    this._bought.set(gift['序号|d'], this.timesBought(gift) + 1);
    this._player.award(gift['付费奖励|s']);
    return true;
  }

  /** The packs can be bought anew. What was taken stays so. */
  restock(): void {
    this._bought.clear();
  }

  private _soldFor(recharge: number): G | undefined {
    return this._reached().find((gift) => this._payment(gift) === recharge && this.isForSale(gift));
  }
}
