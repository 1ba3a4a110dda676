import { feature } from '#game';
import { FengshenBoxManager } from './FengshenBoxManager';

/** Draws: a treasure box whose stars make it better, opened for a set of gifts. */
export default feature({ managers: { fengshenBoxManager: FengshenBoxManager }, redDots: ['FENGSHEN_BOX'] });
