import { feature } from '#game';
import { CardStarBag } from './CardStarBag';
import { CardUpStarManager } from './CardUpStarManager';
import { StarTaskPanel } from './StarTaskPanel';
import { UpStarSucPanel } from './UpStarSucPanel';

export default feature({
  managers: {
    cardStarBag: CardStarBag,
    cardupstarMan: CardUpStarManager,
    starTaskPanel: StarTaskPanel,
    upStarSucPanel: UpStarSucPanel,
  },
});
