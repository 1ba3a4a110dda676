import type { Player } from '../sample';

/** Seconds after a login in which clients tell what was played without a line. */
const CATCHES_UP = 5;

/** Games that only the client sees: nobody has won sooner than that takes. */
export class LonePlay {
  private _cameIn = 0;
  /** When the last one was begun or won. */
  private _since = 0;

  constructor(private readonly _player: Player) {}

  login(): void {
    this._cameIn = this._since = this._player.now;
  }

  begins(): void {
    this._since = this._player.now;
  }

  /** Whether so many seconds may have been played; what is told late may have been played any time. */
  wins(seconds: number): boolean {
    const { now } = this._player;
    const isLate = now - this._cameIn <= CATCHES_UP;
    if (!isLate && now - this._since < seconds) return false;
    this._since = now;
    return true;
  }
}
