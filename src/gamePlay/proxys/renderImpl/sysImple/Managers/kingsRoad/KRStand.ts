/** A tier as the ladder climbs it. */
export interface Tier {
  readonly top: number;
  readonly span: number;
  readonly buffer: number;
  /** Victories of the series that leads on, and its fights. */
  readonly series: readonly [wins: number, fights: number];
}

/** What a lost series takes of the tier. */
const FALL = 0.2;

/** Where somebody stands on the ladder, and how a fight moves that. */
export class KRStand {
  points = 0;
  tier = 1;
  buffer: number;
  /** Of the series for the next tier. */
  fights = 0;
  wins = 0;

  constructor(private readonly _tiers: readonly Tier[]) {
    this.buffer = this._own.buffer;
  }

  /** At the top of a tier only a series leads on. */
  get isInSeries(): boolean {
    return this.points >= this._own.top && this.tier < this._tiers.length;
  }

  fight(win: boolean, gain: number): void {
    if (this.isInSeries) this._fightOn(win);
    else if (win) this.points = this._hasNext ? Math.min(this._own.top, this.points + gain) : this.points + gain;
    else this._lose(gain);
  }

  /** A new season begins a few tiers lower. */
  sink(tiers: number): void {
    this._enter(Math.max(1, this.tier - tiers));
    this.points = this._bottom;
  }

  private get _own(): Tier {
    return this._tiers[this.tier - 1];
  }
  private get _hasNext(): boolean {
    return this.tier < this._tiers.length;
  }
  private get _bottom(): number {
    return this._tiers[this.tier - 2]?.top ?? 0;
  }

  private _fightOn(win: boolean): void {
    const [needed, most] = this._own.series;
    this.fights++;
    if (win) this.wins++;
    if (this.wins >= needed) this._enter(this.tier + 1);
    else if (this.wins + most - this.fights < needed) {
      this.points -= Math.round(this._own.span * FALL);
      this.fights = this.wins = 0;
    }
  }

  private _lose(loss: number): void {
    const taken = Math.min(this.buffer, loss);
    this.buffer -= taken;
    const rest = this.points - (loss - taken);
    if (rest >= this._bottom || this.tier === 1) this.points = Math.max(0, rest);
    else {
      this.points = rest;
      this._enter(this.tier - 1);
    }
  }

  private _enter(tier: number): void {
    this.tier = tier;
    this.buffer = this._own.buffer;
    this.fights = this.wins = 0;
  }
}
