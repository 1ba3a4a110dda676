import type { Button } from '#engine';
import { Tween } from '#engine';
import { motion } from './motion';

/** The tongue of a tab that was just chosen comes from the one before, so far to its right. */
export function slideTongue(tab: Button, from: number): void {
  tab.pictureShift = from;
  Tween.to(tab, { pictureShift: 0 }, motion.tab.time, { ease: motion.tab.ease, coverBefore: true });
}
