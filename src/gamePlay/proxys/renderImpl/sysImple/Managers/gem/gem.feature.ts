import { feature } from '#game';
import { CardGem } from './CardGem';
import { GemBagDerive } from './GemBagDerive';
import { GemManager } from './GemManager';
import { GemOperPanel } from './GemOperPanel';
import { GemTips } from './GemTips';

export default feature({
  managers: {
    gemManager: GemManager,
    cardGem: CardGem,
    gemBagDerive: GemBagDerive,
    gemTips: GemTips,
    gemOperPanel: GemOperPanel,
  },
  pages: { combineManager: [{ manager: GemOperPanel, tab: 2, label: '宝石', dot: 222, funId: 39 }] },
});
