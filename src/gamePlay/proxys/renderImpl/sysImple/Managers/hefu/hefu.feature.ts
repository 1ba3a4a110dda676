import { feature } from '#game';
import { HefuManager } from './HefuManager';

export default feature({ managers: { hefuManager: HefuManager }, redDots: ['HE_FU'] });
