import { feature } from '#game';
import { CurioTreaManager } from './CurioTreaManager';

export default feature({
  managers: { curioTreaManager: CurioTreaManager },
  pages: {
    csBossZhuManager: [{ manager: CurioTreaManager, tab: 1, label: '古墓寻宝', funId: 89, dot: 'KUNLUNSHENGXU_ZHU' }],
  },
  redDots: ['CURIOTREA_FREE', 'CURIOTREA_RWD', 'KUNLUNSHENGXU_ZHU'],
});
