import { feature } from '#game';
import { GrowthGiftManager } from './GrowthGiftManager';

export default feature({ managers: { growthGiftManager: GrowthGiftManager } });
