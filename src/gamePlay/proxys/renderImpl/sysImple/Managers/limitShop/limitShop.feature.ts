import { feature } from '#game';
import { JingXuanShopManager } from './JingXuanShopManager';
import { LimitShopManager } from './LimitShopManager';

export default feature({
  managers: { jingXuanShopManager: JingXuanShopManager, limitShopManager: LimitShopManager },
  pages: {
    rechargeFrame: [{ manager: LimitShopManager, tab: 2, tag: 'limitShop', label: '限购', dot: 311, funId: 56 }],
  },
});
