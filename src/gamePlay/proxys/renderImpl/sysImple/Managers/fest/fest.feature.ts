import { feature } from '#game';
import { FestActBManager } from './FestActBManager';
import { FestActManager } from './FestActManager';

export default feature({
  managers: { festActManager: FestActManager, festBAct: FestActBManager },
  redDots: ['FEST_ACT'],
});
