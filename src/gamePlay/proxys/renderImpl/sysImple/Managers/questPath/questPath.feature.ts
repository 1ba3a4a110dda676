import { feature } from '#game';
import { FindGodAct } from './FindGodAct';
import { FindGodManager } from './FindGodManager';

export default feature({
  managers: { findGodAct: FindGodAct, findGodManager: FindGodManager },
  redDots: ['FIND_GOD'],
});
