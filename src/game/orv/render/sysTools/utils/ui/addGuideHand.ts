import type { Sprite } from '#engine';
import { GuideHand } from '../../comp/GuideHand';

const hands = new WeakMap<Sprite, GuideHand>();

/** Shows what to tap, in the middle if not told where. The hand goes with the first tap, or when the target leaves the stage. */
export function addGuideHand(
  target: Sprite,
  attachObj: Sprite | null = null,
  x = target.width / 2,
  y = target.height / 2,
): void {
  if (hands.get(target)?.destroyed === false) return;
  const carrier = attachObj ?? target;
  const hand = new GuideHand();
  Object.assign(hand, target.localToLocal(x, y, carrier));
  carrier.addChild(hand);
  hands.set(target, hand);
  for (const event of ['click', 'undisplay'] as const) target.once(event, hand, hand.destroy);
}
