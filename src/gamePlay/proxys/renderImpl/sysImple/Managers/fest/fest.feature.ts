import { feature } from '#game';
import { FestActBManager } from './FestActBManager';
import { FestActManager } from './FestActManager';
import { RoseManager } from './RoseManager';

/** Events: both festivals, the windows around their pages, and roses that friends give each other. */
export default feature({
  managers: { festActManager: FestActManager, festBAct: FestActBManager, roseManager: RoseManager },
  redDots: ['FEST_ACT'],
});
