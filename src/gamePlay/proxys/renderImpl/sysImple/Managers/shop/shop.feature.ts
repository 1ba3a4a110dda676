import { feature } from '#game';
import { GoodTips } from './GoodTips';
import { ShopManager } from './ShopManager';
import { ShopPanel } from './ShopPanel';

/** Shops: the shops' window (商店) with all its shelves. */
export default feature({
  redDots: ['MYTH_SHOP', 'SHOP', 'STORE'],
  managers: { goodTips: GoodTips, shopManager: ShopManager, shopPanel: ShopPanel },
});
