import { feature } from '#game';
import { MythShopManager } from './MythShopManager';

/** Shops: a peddler (奇货摊) whose goods change. */
export default feature({ managers: { mythShopManager: MythShopManager }, redDots: ['MYTH_SHOP', 'SHOP'] });
