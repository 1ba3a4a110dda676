import { feature } from '#game';
import { MythShopManager } from './MythShopManager';

export default feature({ managers: { mythShopManager: MythShopManager }, redDots: ['MYTH_SHOP', 'SHOP'] });
