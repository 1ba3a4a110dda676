import { feature } from '#game';
import { FindGodAct } from './FindGodAct';
import { FindGodManager } from './FindGodManager';

/** Events: seven days on the track of a god: tasks leave footprints, and those lead to gifts. */
export default feature({
  managers: { findGodAct: FindGodAct, findGodManager: FindGodManager },
  redDots: ['FIND_GOD'],
});
