import type { Deed, Player } from '../Player';

/** Days of the events and the tasks that ask for most. */
const WEEK = 7;

/**
 * Who has nothing left to do of a kind could never do what tasks and events ask for. They count as doing it, a share each day on which
 * they are there: like anybody who goes on, they have all of it after a week.
 */
export class Mastery {
  private _seen = -1;
  private _isKnown = false;

  constructor(
    private readonly _player: Player,
    private readonly _deed: Deed,
    /** What tasks and events ask for at most. */
    private readonly _most: number,
    private readonly _isComplete: () => boolean,
  ) {}

  /** After each step: the last one of all finishes what was begun. */
  step(): void {
    if (!this._isKnown && this._isComplete()) this._count(this._most);
  }

  /** Of a sample's `passes`: by then all have begun their new day. */
  passes(): void {
    const { today } = this._player;
    if (this._seen === today) return;
    this._seen = today;
    if (this._isComplete()) this._count(Math.ceil(this._most / WEEK));
  }

  private _count(times: number): void {
    this._isKnown = true;
    this._player.did(this._deed, times);
  }
}
