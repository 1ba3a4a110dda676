import { feature } from '#game';
import { BadgeManager } from './BadgeManager';
import type { BadgeNotices } from './BadgeNotices';
import { BadgeTip } from './BadgeTip';

declare module '#game' {
  interface LocalNotices extends BadgeNotices {}
}

/** Gear: badges (纹章) that heroes wear, with suits, levels and an awakening. */
export default feature({
  managers: { badgeManager: BadgeManager, badgeTip: BadgeTip },
  redDots: ['TAB_CARD_BADGE'],
});
