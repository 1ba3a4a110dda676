import { Component, timer } from '#engine';
import { YYTween } from '../game/orv/render/sysTools/utils/YYTween';

/** Shakes its node from time to time, once told to. */
export class YYTweenBeat extends Component {
  _offsetX = 0;
  _offsetY = -10;
  /** Ms from one shake to the next, and that each takes. */
  _delaytime = 2000;
  _duration = 2000;

  exe(on: boolean): void {
    timer.clear(this, this._shake);
    YYTween.stopShake(this.owner);
    if (on) timer.loop(this._delaytime, this, this._shake);
  }

  protected override onDisable(): void {
    this.exe(false);
  }

  private _shake(): void {
    YYTween.shake(this.owner, this._offsetX, this._offsetY, this._duration);
  }
}
