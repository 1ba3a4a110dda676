import { feature } from '#game';
import { FashionShopManager } from './FashionShopManager';

export default feature({ managers: { fashionShopManager: FashionShopManager } });
