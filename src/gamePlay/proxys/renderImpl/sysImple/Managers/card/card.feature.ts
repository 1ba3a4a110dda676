import type { PageHost } from '#game';
import { feature } from '#game';
import { CardBagManager } from './CardBagManager';
import { CardFrame } from './CardFrame';
import type { HeroNotices } from './cmd/HeroNotices';

declare module '#game' {
  interface LocalNotices extends HeroNotices {}
}

declare module '#game' {
  interface PageHosts {
    cardFrame: PageHost;
  }
}

/** Heroes that can grow. */
const GROWTH = 20016;

/** Heroes: all heroes of the player, in one list, and the window around it. */
export default feature({
  managers: { cardBagManager: CardBagManager, cardFrame: CardFrame },
  pages: { cardFrame: [{ manager: CardBagManager, tab: 0, label: '英雄', dot: GROWTH }] },
  redDots: ['LC_CAN_LEVUP_SHARELEV'],
});
