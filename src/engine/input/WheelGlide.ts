import { onReset } from '../core/reset';
import type { Sprite } from '../display/Sprite';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import { pointer } from './Pointer';

/** Share of a turn that shows at once. */
const FIRST = 0.25;
/** Ms in which most of the rest is done. */
const PACE = 50;
/** Stage pixels that are no way any more. */
const NEAR = 2;

/** One notch of a wheel is a long way: what it scrolls glides there, so that eyes can follow. */
class WheelGlide {
  private _scrolled: Sprite | null = null;
  private _axis: 'x' | 'y' = 'y';
  private _left = 0;
  private _time = 0;

  turn(delta: number, axis: 'x' | 'y'): void {
    const scrolled = pointer.wheel(delta * FIRST, axis);
    const goesOn = scrolled === this._scrolled && axis === this._axis && delta * this._left > 0;
    if (!goesOn) this.end();
    if (!scrolled) return;
    if (!goesOn) this._time = timer.now;
    this._scrolled = scrolled;
    this._axis = axis;
    this._left += delta * (1 - FIRST);
    mainLoop.on('frame', this, this._go);
  }

  end(): void {
    mainLoop.off('frame', this);
    this._scrolled = null;
    this._left = 0;
  }

  /** At the end of its way it stops: what lies around it stays. */
  private _go(): void {
    const passed = timer.now - this._time;
    this._time = timer.now;
    const isNear = Math.abs(this._left) < NEAR;
    const step = isNear ? this._left : this._left * (1 - Math.exp(-passed / PACE));
    this._left -= step;
    const isMoved = !pointer.pressed && !!this._scrolled?.onStage && this._scrolled.onWheel(step, this._axis);
    if (isNear || (passed > 0 && !isMoved)) this.end();
  }
}

export const wheelGlide = new WheelGlide();
onReset(() => wheelGlide.end());
