import { feature } from '#game';
import { LuckBoxManager } from './LuckBoxManager';

export default feature({ managers: { luckBoxManager: LuckBoxManager }, redDots: ['LUCK_BOX_ZI'] });
