import { feature } from '#game';
import { RechargeFrameManager } from './RechargeFrameManager';
import { RechargeManager } from './RechargeManager';

export default feature({
  managers: { rechargeFrame: RechargeFrameManager, rechargeManager: RechargeManager },
  pages: { rechargeFrame: [{ manager: RechargeManager, tab: 0, tag: 'recharge', label: '充值', dot: 304 }] },
});
