import { feature } from '#game';
import { GrowthGiftManager } from './GrowthGiftManager';

/** Events: rewards for the stars of certain heroes. */
export default feature({ managers: { growthGiftManager: GrowthGiftManager } });
