import { timer } from '#engine';

/** Ms after a draw in which another tap is an echo of the first. */
const PAUSE = 1000;

/** Nobody wants to pay for the second half of a double tap. */
export class DrawPause {
  private _drawnAt = Number.NEGATIVE_INFINITY;

  /** False for an echo. */
  begin(): boolean {
    if (timer.now - this._drawnAt < PAUSE) return false;
    this._drawnAt = timer.now;
    return true;
  }
}
