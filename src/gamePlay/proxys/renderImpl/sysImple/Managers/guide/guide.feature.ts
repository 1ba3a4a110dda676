import { feature } from '#game';
import { GuideManager } from './GuideManager';

export default feature({ managers: { guideManager: GuideManager } });
