import { feature } from '#game';
import { FashionHotSaleManager } from './FashionHotSaleManager';

export default feature({ managers: { fashionHotSaleMan: FashionHotSaleManager } });
