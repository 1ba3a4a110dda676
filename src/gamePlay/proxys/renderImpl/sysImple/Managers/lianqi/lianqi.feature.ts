import { feature } from '#game';
import { LianQiManager } from './LianQiManager';

export default feature({
  managers: { lianQiManager: LianQiManager },
  pages: { zhujue: [{ manager: LianQiManager, tab: 4, label: '炼器', funId: 66410000, dot: 700007 }] },
});
