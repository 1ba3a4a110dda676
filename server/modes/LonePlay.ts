import type { Player } from '../Player';

/** Seconds after a login in which clients tell what was played without a line. */
const CATCHES_UP = 5;

/** Games that only the client sees: nobody has won sooner than that takes. */
export class LonePlay {
  private _cameIn = 0;
  /** When the last one was begun or won; 0 when that was without a line, and may have been any time. */
  private _since: number;

  constructor(private readonly _player: Player) {
    this._since = _player.now;
  }

  /** The line may have been lost in the middle of a game, which goes on. */
  login(): void {
    this._cameIn = this._player.now;
  }

  begins(): void {
    this._since = this._isLate ? 0 : this._player.now;
  }

  /** Whether so many seconds may have been played. */
  wins(seconds: number): boolean {
    const isWon = this._isLate || this._player.now - this._since >= seconds;
    if (isWon) this.begins();
    return isWon;
  }

  private get _isLate(): boolean {
    return this._player.now - this._cameIn <= CATCHES_UP;
  }
}
