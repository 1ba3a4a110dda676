import { feature } from '#game';
import { GuideManager } from './GuideManager';

/** City: the guide that leads beginners by the hand. */
export default feature({ managers: { guideManager: GuideManager } });
