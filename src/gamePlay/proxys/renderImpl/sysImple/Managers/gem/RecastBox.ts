import { timer } from '#engine';
import { GemOperBox } from './GemOperBox';
import { GemTips } from './GemTips';

/** Ms after which a press explains the gem. */
const HOLD = 600;
/** Ms from which on it no longer chooses it. */
const TOO_LONG = 2000;

/** A gem that a tap chooses and a long press explains. */
export class RecastBox extends GemOperBox {
  private _pressed = 0;

  override onPointer(name: 'mousedown' | 'mousemove' | 'mouseup' | 'mouseout'): void {
    if (name !== 'mousedown') timer.clear(this, this.openTips);
    else {
      this._pressed = timer.now;
      timer.once(HOLD, this, this.openTips);
    }
  }

  override onTap(): void {
    if (timer.now - this._pressed < TOO_LONG) super.onTap();
  }

  openTips(): void {
    if (this.dataSource === 'empty') return;
    GemTips.getMe().open(this.dataSource.gem.data, null, false);
  }
}
