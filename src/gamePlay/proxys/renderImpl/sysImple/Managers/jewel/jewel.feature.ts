import { feature } from '#game';
import { CardSoulResolveTip } from './CardSoulResolveTip';
import { CardSoulTip } from './CardSoulTip';
import { JewCombManager } from './JewCombManager';
import { JewelIntenManager } from './JewelIntenManager';
import { JewelManager } from './JewelManager';
import { JewelTip } from './JewelTip';
import { JewelUpgradeManager } from './JewelUpgradeManager';

/** Gear: exotic treasures of a hero, its own one and one of the bag. */
export default feature({
  managers: {
    jewelMan: JewelManager,
    jewIntensMan: JewelIntenManager,
    jewUpgradeMan: JewelUpgradeManager,
    jewelTip: JewelTip,
    jewCombMan: JewCombManager,
    cardSoulTip: CardSoulTip,
    cardSoulResolveTip: CardSoulResolveTip,
  },
  redDots: ['JEWEL_COMBINE'],
  pages: { combineManager: [{ manager: JewCombManager, tab: 4, label: '异宝', dot: 'JEWEL_COMBINE', funId: 49 }] },
});
