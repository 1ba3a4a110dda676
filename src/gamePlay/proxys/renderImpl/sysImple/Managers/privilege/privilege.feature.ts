import { feature } from '#game';
import { SpMallManager } from './SpMallManager';

/** Shops: privileges (特权), bought for a while or for good. */
export default feature({
  managers: { spMallManager: SpMallManager },
  pages: { rechargeFrame: [{ manager: SpMallManager, tab: 3, tag: 'SPMall', label: '特权', dot: 302 }] },
});
