import { feature } from '#game';
import { LianQiManager } from './LianQiManager';

/** Character: artifacts (炼器) that the main character refines for the heroes of each job. */
export default feature({
  managers: { lianQiManager: LianQiManager },
  pages: { zhujue: [{ manager: LianQiManager, tab: 4, label: '炼器', funId: 66410000, dot: 700007 }] },
});
