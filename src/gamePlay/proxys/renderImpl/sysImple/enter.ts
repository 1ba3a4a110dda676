import type { View } from '#engine';
import { motion } from '#src/game/orv/render/motion';
import { settle } from '#src/game/orv/render/settle';
import { isFullScreen } from './panelFlight';

/** Nothing shines through a full screen: it comes from a little nearer. */
const NEARER = 1.03;
/** Of a window that can be seen at once. */
const FAINT = 0.3;

/** A panel that has just opened settles softly, and a page fades in on its sheet. */
export function enter(panel: View, isPage: boolean): void {
  const isFull = isFullScreen(panel) && !panel.mouseThrough;
  if (isPage) settle(panel, 1, FAINT);
  else settle(panel, isFull ? NEARER : motion.tip.from, isFull ? 1 : FAINT);
}
