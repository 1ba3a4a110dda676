import type { Player } from '../Player';
import { ofEach } from '../players/ofEach';

/** Until when a player's cards pay, by the type of the card. */
export class MonthCards {
  static readonly of = ofEach((player) => new MonthCards(player));

  /** The first day without it. */
  private readonly _ends = new Map<number, number>();
  /** The first day of those that never end. */
  private readonly _endless = new Map<number, number>();

  private constructor(private readonly _player: Player) {}

  /** All that they have ever had. */
  get types(): readonly number[] {
    return [...this._ends.keys(), ...this._endless.keys()];
  }

  /** Days. One that never ends counts up instead: from 2 on, as clients show how long it has paid. */
  leftOf(type: number): number {
    const first = this._endless.get(type);
    if (first !== undefined) return this._player.today - first + 2;
    return Math.max(0, (this._ends.get(type) ?? 0) - this._player.today);
  }

  /** How many days it has paid since that one, today left out. */
  daysSince(type: number, day: number): number {
    const first = this._endless.get(type);
    const end = first === undefined ? (this._ends.get(type) ?? 0) : this._player.today;
    return Math.max(0, Math.min(end, this._player.today) - Math.max(first ?? day, day));
  }

  /** Without days it never ends. */
  extend(type: number, days: number): void {
    if (days) this._ends.set(type, this._player.today + this.leftOf(type) + days);
    else if (!this._endless.has(type)) this._endless.set(type, this._player.today);
  }
}
