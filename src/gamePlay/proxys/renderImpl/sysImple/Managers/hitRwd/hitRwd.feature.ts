import { feature } from '#game';
import { HitRwdManager } from './HitRwdManager';

/** Shops: packs that are offered for a short time to those who have just come far, or need help. */
export default feature({ managers: { hitRwdManager: HitRwdManager } });
