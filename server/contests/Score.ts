import type { Player } from '../Player';

/** What somebody has reached, and when: of equals those stand ahead who came there first. */
export class Score {
  private _since: number;

  constructor(
    private readonly _clock: Pick<Player, 'now'>,
    private _points = 0,
  ) {
    this._since = _clock.now;
  }

  /** Sorts the best first. */
  static compare(a: Score, b: Score): number {
    return b._points - a._points || a._since - b._since;
  }

  get points(): number {
    return this._points;
  }
  set points(points: number) {
    if (points !== this._points) this._since = this._clock.now;
    this._points = points;
  }
}
