import { feature } from '#game';
import { FestActManager } from './FestActManager';

export default feature({ managers: { festActManager: FestActManager }, redDots: ['FEST_ACT'] });
