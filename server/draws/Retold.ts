import type { Player } from '../Player';

/** Seconds for which even a result that the client knows is told again: its page may have closed before that was seen. */
const REMEMBERED = 600;

type Telling = (number: number, isAgain: boolean) => void;

/** The last result of a draw. Who lost the connection after paying hears it at the next login. */
export class Retold {
  private _tell: Telling | null = null;
  private _number = 0;
  private _time = 0;

  constructor(private readonly _player: Player) {}

  tell(tell: Telling): void {
    this._tell = tell;
    this._time = this._player.now;
    // Clients remember the last one that they have shown, also while the server begins anew.
    this._number = Math.max(this._number + 1, this._time);
    tell(this._number, false);
  }

  tellAgain(): void {
    const isRecent = this._player.now - this._time < REMEMBERED;
    if (isRecent || this._player.misses(this._time)) this._tell?.(this._number, true);
  }
}
