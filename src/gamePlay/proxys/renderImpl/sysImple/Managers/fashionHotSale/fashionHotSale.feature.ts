import { feature } from '#game';
import { FashionHotSaleManager } from './FashionHotSaleManager';

/** Shops: skins of heroes that are sold for some days. */
export default feature({ managers: { fashionHotSaleMan: FashionHotSaleManager } });
