import { feature } from '#game';
import { CardGem } from './CardGem';
import { GemBagDerive } from './GemBagDerive';
import { GemManager } from './GemManager';
import { GemOperPanel } from './GemOperPanel';
import { GemTips } from './GemTips';

/** Gear: gems (宝石) in the sockets of gear, merged into higher ones. */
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
