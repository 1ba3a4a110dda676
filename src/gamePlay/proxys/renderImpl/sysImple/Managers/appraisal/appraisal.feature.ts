import { feature } from '#game';
import { AppraisalNewManager } from './AppraisalNewManager';

/** Draws: the appraiser's shop, where rough stones turn out to hold something. */
export default feature({ managers: { appraisalNewManager: AppraisalNewManager }, redDots: ['APPRAISAL_TASKS'] });
