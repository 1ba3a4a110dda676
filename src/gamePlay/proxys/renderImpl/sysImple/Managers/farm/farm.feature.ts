import { feature } from '#game';
import { FarmManager } from './FarmManager';

export default feature({
  managers: { farmManager: FarmManager },
  redDots: ['FARM', 'FARM_RWD'],
});
