import { Picture, Sprite, timer } from '#engine';

/** Ms: what comes sooner needs no sign. */
const UNSEEN = 300;
/** Ms of one turn. */
const TURN = 1500;
const SIZE = 84;
/** It has to show on any ground, and hides nothing of what was tapped. */
const BAND = { colour: '#101425B3', radius: 33, width: 22 };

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
    this.graphics.strokeCircle(0, 0, BAND.radius, BAND.colour, BAND.width);
    this._ring.skin = 'ui/kit/spinner-ring.png';
    this.visible = true;
    timer.frameLoop(1, this, this._turn);
  }

  private _turn(): void {
    this._ring.rotation = ((timer.now % TURN) / TURN) * 360;
  }
}
