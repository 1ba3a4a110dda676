import { feature } from '#game';
import { HefuManager } from './HefuManager';

/** Events: what is celebrated when servers become one. */
export default feature({ managers: { hefuManager: HefuManager }, redDots: ['HE_FU'] });
