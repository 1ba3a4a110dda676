import type { Player } from '../sample';

const FOR_EVER = 36_500;

/** Until when a player's cards pay, by the type of the card. */
export class MonthCards {
  private static readonly _all = new WeakMap<Player, MonthCards>();
  /** The first day without it. */
  private readonly _ends = new Map<number, number>();

  private constructor(private readonly _player: Player) {}

  static of(player: Player): MonthCards {
    const cards = MonthCards._all.get(player) ?? new MonthCards(player);
    MonthCards._all.set(player, cards);
    return cards;
  }

  /** All that they have ever had. */
  get types(): readonly number[] {
    return [...this._ends.keys()];
  }

  leftOf(type: number): number {
    return Math.max(0, (this._ends.get(type) ?? 0) - this._player.today);
  }

  /** Without days it never ends. */
  extend(type: number, days: number): void {
    this._ends.set(type, this._player.today + this.leftOf(type) + (days || FOR_EVER));
  }
}
