import { feature, SysRef } from '#game';
import { RebateManager } from './RebateManager';
import { RechargeFrameManager } from './RechargeFrameManager';
import { RechargeManager } from './RechargeManager';

export default feature({
  managers: { rechargeFrame: RechargeFrameManager, rechargeManager: RechargeManager, rebateManager: RebateManager },
  redDots: ['REBATE'],
  pages: {
    rechargeFrame: [
      { manager: RechargeManager, tab: 0, tag: 'recharge', label: '充值', dot: 304 },
      {
        ...{ manager: RebateManager, tab: 7, tag: 'rebate', label: '返利', dot: 'REBATE' },
        shows: (): boolean => SysRef.rebateManager.isRunning,
      },
    ],
  },
});
