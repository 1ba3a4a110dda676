import { feature } from '#game';
import { GoodTips } from './GoodTips';
import { ShopManager } from './ShopManager';
import { ShopPanel } from './ShopPanel';

export default feature({ managers: { goodTips: GoodTips, shopManager: ShopManager, shopPanel: ShopPanel } });
