import { feature } from '#game';
import { AppraisalNewManager } from './AppraisalNewManager';

export default feature({ managers: { appraisalNewManager: AppraisalNewManager }, redDots: ['APPRAISAL_TASKS'] });
