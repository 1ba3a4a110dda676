import type { Player } from '../Player';
import { daily } from './daily';

/** What others do for a player, or players for others, counts so often a day: nobody is carried without limit. */
export class Allowance {
  private readonly _today = daily(
    () => this._player.today,
    () => ({ used: 0 }),
  );

  constructor(
    private readonly _player: Player,
    private readonly _most: number,
  ) {}

  get left(): number {
    return this._most - this._today().used;
  }

  /** False when there is nothing left of it today. */
  take(): boolean {
    if (this.left <= 0) return false;
    this._today().used++;
    return true;
  }
}
