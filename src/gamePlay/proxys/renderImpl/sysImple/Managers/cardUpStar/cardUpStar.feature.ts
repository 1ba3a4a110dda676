import { feature } from '#game';
import { AttrTipManager } from './AttrTipManager';
import { CardAttrPanel } from './CardAttrPanel';
import { CardStarBag } from './CardStarBag';
import { CardUpStarManager } from './CardUpStarManager';
import { StarTaskPanel } from './StarTaskPanel';
import { UpStarSucPanel } from './UpStarSucPanel';

/** Heroes: raising heroes by a star, with the tasks and the heroes that this takes; also the list of all attributes. */
export default feature({
  managers: {
    attrTipManager: AttrTipManager,
    cardAttrPanel: CardAttrPanel,
    cardStarBag: CardStarBag,
    cardupstarMan: CardUpStarManager,
    starTaskPanel: StarTaskPanel,
    upStarSucPanel: UpStarSucPanel,
  },
  pages: { cardPalaceMan: [{ manager: CardUpStarManager, tab: 0, label: '升星', dot: 'PALACE_STARS' }] },
  redDots: ['PALACE_STARS'],
});
