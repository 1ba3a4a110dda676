import { feature } from '#game';
import { FarmManager } from './FarmManager';

/** Home: a small farm (药圃) where seeds are sown and harvested. */
export default feature({
  managers: { farmManager: FarmManager },
  redDots: ['FARM', 'FARM_RWD'],
});
