import { feature } from '#game';
import { FengshenBoxManager } from './FengshenBoxManager';

export default feature({ managers: { fengshenBoxManager: FengshenBoxManager }, redDots: ['FENGSHEN_BOX'] });
