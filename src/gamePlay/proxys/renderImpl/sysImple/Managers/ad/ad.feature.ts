import { feature } from '#game';
import { AdManager } from './AdManager';

export default feature({ managers: { adManager: AdManager } });
