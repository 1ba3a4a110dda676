import type { PageHost } from '#game';
import { feature } from '#game';
import { CardPalaceManager } from './CardPalaceManager';
import { CardReborn } from './CardReborn';
import { CardResolve } from './CardResolve';
import { CardTrans } from './CardTrans';
import { yingxiongchongshen } from './yingxiongchongshen';

declare module '#game' {
  interface PageHosts {
    cardPalaceMan: PageHost;
  }
}

export default feature({
  managers: {
    cardPalaceMan: CardPalaceManager,
    cardReborn: CardReborn,
    cardResolve: CardResolve,
    cardTrans: CardTrans,
    yingxiongchongshen,
  },
  pages: {
    cardPalaceMan: [
      { manager: CardTrans, tab: 2, label: '置换' },
      { manager: yingxiongchongshen, tab: 4, label: '重生' },
    ],
  },
});
