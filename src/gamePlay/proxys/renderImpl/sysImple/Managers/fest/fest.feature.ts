import { feature } from '#game';
import { FestActBManager } from './FestActBManager';
import { FestActManager } from './FestActManager';
import { RoseManager } from './RoseManager';

export default feature({
  managers: { festActManager: FestActManager, festBAct: FestActBManager, roseManager: RoseManager },
  redDots: ['FEST_ACT'],
});
