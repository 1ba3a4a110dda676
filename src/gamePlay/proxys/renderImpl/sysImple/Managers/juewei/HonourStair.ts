import { Rectangle } from '#engine';
import { ResImage } from '#game';
import { between, FLIGHTS } from './seats';

/** The stair of all ranks: it glows as far as the player has come. */
export class HonourStair extends ResImage {
  private _value = 0;
  private _ranks = 0;
  private _at = 0;

  /** The share of it that lies behind the player, 0 to 1. */
  get value(): number {
    return this._value;
  }

  /** It leads up to so many ranks. */
  show(value: number, ranks: number): void {
    this._value = Math.min(1, value);
    this._ranks = ranks;
    this._glow();
  }

  /** Which rank is in front. */
  set at(at: number) {
    this._at = at;
    this._glow();
  }

  private _glow(): void {
    const way = Math.max(0, Math.min(FLIGHTS.length, this._value * this._ranks - this._at));
    const flight = Math.min(FLIGHTS.length - 1, Math.floor(way));
    const [foot, head] = FLIGHTS[flight];
    const top = between(foot, head, way - flight) - this.y;
    this.clip = new Rectangle(0, top, this.width, this.height - top);
  }
}
