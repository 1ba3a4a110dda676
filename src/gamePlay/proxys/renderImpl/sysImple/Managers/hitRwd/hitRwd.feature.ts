import { feature } from '#game';
import { HitRwdManager } from './HitRwdManager';

export default feature({ managers: { hitRwdManager: HitRwdManager } });
