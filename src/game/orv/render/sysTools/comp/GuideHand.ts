import { Ease, Sprite } from '#engine';
import { YYTween } from '../utils/YYTween';
import { IconApe } from './IconApe';

/** A hand that taps its own origin, until it is destroyed. */
export class GuideHand extends Sprite {
  constructor() {
    super();
    this.mouseEnabled = false;
    // The fingertip is the picture's upper left corner.
    const hand = this.addChild(new IconApe('img_finger.png', true));
    hand.x = hand.y = 18;
    YYTween.to(hand, { x: 0, y: 0 }, 400, Ease.cubicIn, Ease.cubicOut);
  }
}
