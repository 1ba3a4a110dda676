import type { Button } from '#engine';
import { timer } from '#engine';

/** Ms until a press counts as held, and from one step to the next: they grow faster. */
const FIRST = 350;
const SLOW = 180;
const FAST = 60;
const FASTER = 12;

/** A tap does it once; while the button is held, it goes on. */
export class Held {
  private _steps = 0;
  private _isHeld = false;

  constructor(
    button: Button,
    private readonly _step: () => void,
  ) {
    button.on('mousedown', this, this._press);
    button.on('mouseup', this, this.stop);
    button.on('mouseout', this, this.stop);
    button.on('undisplay', this, this.stop);
    button.on('click', this, this._tap);
  }

  /** It goes on by itself at this moment. */
  get repeats(): boolean {
    return this._isHeld && this._steps > 0;
  }

  stop(): void {
    timer.clear(this, this._next);
    this._isHeld = false;
  }

  private _press(): void {
    this._steps = 0;
    this._isHeld = true;
    timer.once(FIRST, this, this._next);
  }

  private _next(): void {
    if (!this._isHeld) return;
    this._steps++;
    timer.once(Math.max(FAST, SLOW - FASTER * this._steps), this, this._next);
    this._step();
  }

  private _tap(): void {
    if (!this._steps) this._step();
    this._steps = 0;
  }
}
