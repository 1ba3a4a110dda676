import { feature } from '#game';
import { LimitedShopManager } from './LimitedShopManager';
import { TrainingManager } from './TrainingManager';

export default feature({ managers: { trainingManager: TrainingManager, limitedShop: LimitedShopManager } });
