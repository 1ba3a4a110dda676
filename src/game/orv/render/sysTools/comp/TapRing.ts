import { Picture, Sprite, timer } from '#engine';

/** Ms: what comes sooner needs no sign. */
const UNSEEN = 300;
/** Ms of one turn. */
const TURN = 1500;
const SIZE = 84;
/** It has to show on any ground. */
const DISC = '#101425CC';

/** Turns where the player has tapped, until what that has asked for is there. */
export class TapRing extends Sprite {
  private readonly _ring = new Picture();

  constructor() {
    super();
    Object.assign(this, { mouseEnabled: false, visible: false });
    Object.assign(this._ring, { width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5 });
    this.addChild(this._ring);
    timer.once(UNSEEN, this, this._show);
  }

  private _show(): void {
    this.graphics.fillCircle(0, 0, SIZE / 2 + 4, DISC);
    this._ring.skin = 'ui/kit/spinner-ring.png';
    this.visible = true;
    timer.frameLoop(1, this, this._turn);
  }

  private _turn(): void {
    this._ring.rotation = ((timer.now % TURN) / TURN) * 360;
  }
}
