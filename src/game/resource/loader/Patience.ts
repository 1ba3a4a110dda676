import { timer } from '#engine';

/** Ms without anything new until the player can begin again: a file may take minutes to fail. */
const PATIENCE = 10_000;
/** Where browsers don't tell how much has come. */
export const LONG_PATIENCE = 60_000;

/** Tells when nothing has come for a while, and when it goes on after all. */
export class Patience {
  private _isLate = false;
  private _isOver = false;

  constructor(
    private readonly _tell: (isLate: boolean) => void,
    private readonly _ms = PATIENCE,
  ) {}

  /** Something new has come. */
  renew(): void {
    this._setLate(false);
    if (!this._isOver) timer.once(this._ms, this, this._lose);
  }

  end(): void {
    this._isOver = true;
    timer.clear(this, this._lose);
    this._setLate(false);
  }

  private _lose(): void {
    this._setLate(true);
  }

  private _setLate(isLate: boolean): void {
    if (this._isLate === isLate) return;
    this._isLate = isLate;
    this._tell(isLate);
  }
}
