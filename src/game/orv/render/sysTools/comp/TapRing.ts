import { Picture, timer } from '#engine';

/** Ms: what comes sooner needs no sign. */
const UNSEEN = 300;
/** Ms of one turn. */
const TURN = 1500;
const SIZE = 84;

/** Turns where the player has tapped, until what that has asked for is there. */
export class TapRing extends Picture {
  constructor(x: number, y: number) {
    super();
    Object.assign(this, { x, y, width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
    timer.once(UNSEEN, this, this._show);
  }

  private _show(): void {
    this.skin = 'ui/kit/spinner-ring.png';
    timer.frameLoop(1, this, this._turn);
  }

  private _turn(): void {
    this.rotation = ((timer.now % TURN) / TURN) * 360;
  }
}
