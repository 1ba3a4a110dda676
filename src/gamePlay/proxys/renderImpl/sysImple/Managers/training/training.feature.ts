import { feature } from '#game';
import { LimitedShopManager } from './LimitedShopManager';
import { TrainingManager } from './TrainingManager';

/** Battles: the field of trials (试炼场), a door to each mode against monsters, and their packs. */
export default feature({
  managers: { trainingManager: TrainingManager, limitedShop: LimitedShopManager },
  redDots: ['ENTRY_INS'],
});
