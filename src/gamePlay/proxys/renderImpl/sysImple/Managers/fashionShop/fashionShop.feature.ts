import { feature } from '#game';
import { FashionPrevPanel } from './FashionPrevPanel';
import { FashionShopManager } from './FashionShopManager';

/** Shops: the shop for skins of heroes (皮肤铺), which can be tried on. */
export default feature({ managers: { fashionShopManager: FashionShopManager, fashionPrevPanel: FashionPrevPanel } });
