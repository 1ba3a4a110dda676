import { feature } from '#game';
import { JewelIntenManager } from './JewelIntenManager';
import { JewelManager } from './JewelManager';
import { JewelTip } from './JewelTip';
import { JewelUpgradeManager } from './JewelUpgradeManager';

export default feature({
  managers: {
    jewelMan: JewelManager,
    jewIntensMan: JewelIntenManager,
    jewUpgradeMan: JewelUpgradeManager,
    jewelTip: JewelTip,
  },
});
