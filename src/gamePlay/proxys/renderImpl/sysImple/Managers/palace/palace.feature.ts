import { feature } from '#game';
import { CardPalaceManager } from './CardPalaceManager';
import { CardReborn } from './CardReborn';
import { CardResolve } from './CardResolve';
import { CardTrans } from './CardTrans';
import { yingxiongchongshen } from './yingxiongchongshen';

export default feature({
  managers: {
    cardPalaceMan: CardPalaceManager,
    cardReborn: CardReborn,
    cardResolve: CardResolve,
    cardTrans: CardTrans,
    yingxiongchongshen,
  },
});
