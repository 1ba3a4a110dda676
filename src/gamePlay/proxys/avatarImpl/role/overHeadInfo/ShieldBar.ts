/*
 * Shows a shield as a strip cut to its share over a fixed ground.
 */
import { Rectangle, Sprite } from '#engine';
import { barPart, FULL, share } from './barPart';

/** What protects an actor. */
export class ShieldBar extends Sprite {
  private readonly _fill: Sprite;

  constructor() {
    super();
    this.pivotX = FULL / 2;
    this.addChild(barPart('ui/code/bg_xueliang_xiao.png'));
    this._fill = this.addChild(barPart('ui/code/xuetiao_huang.png'));
  }

  shieldChange(cur: number, max: number): void {
    // A shield of 30 out of 120 leaves 63 * 0.25 = 15.75 pixels.
    this._fill.clip = new Rectangle(0, 0, FULL * share(cur, max), 6);
  }
}
