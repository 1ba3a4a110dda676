/*
 * Registers the palace's managers under the names by which other code reaches them, and places
 * four of them as tabs on the page of cardPalaceMan. The split-up dialog and cardReborn are
 * managers without a tab.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { CardBackManager } from './CardBackManager';
import { CardPalaceManager } from './CardPalaceManager';
import { CardReborn } from './CardReborn';
import { CardRecoveryManager } from './CardRecoveryManager';
import { CardResolve } from './CardResolve';
import { CardTrans } from './CardTrans';
import { yingxiongchongshen } from './yingxiongchongshen';

/**
 * Adds the host to the game's own type, so that the key under pages below is known to the
 * compiler.
 */
declare module '#game' {
  interface PageHosts {
    cardPalaceMan: PageHost;
  }
}

/** Heroes: the palace (英雄殿), where heroes are split up, begin anew or hand on what they have. */
export default feature({
  managers: {
    cardBackMan: CardBackManager,
    cardPalaceMan: CardPalaceManager,
    cardReborn: CardReborn,
    cardRecoveryMan: CardRecoveryManager,
    cardResolve: CardResolve,
    cardTrans: CardTrans,
    yingxiongchongshen,
  },
  pages: {
    cardPalaceMan: [
      { manager: CardBackManager, tab: 1, label: '回退' },
      { manager: CardTrans, tab: 2, label: '转移' },
      { manager: CardRecoveryManager, tab: 3, label: '还原', funId: 69 },
      { manager: yingxiongchongshen, tab: 4, label: '重生' },
    ],
  },
  redDots: ['LC_STUFF_TIP'],
});
