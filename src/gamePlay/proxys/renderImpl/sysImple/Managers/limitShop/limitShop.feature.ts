import { feature } from '#game';
import { JingXuanShopManager } from './JingXuanShopManager';
import { LimitShopManager } from './LimitShopManager';

/** Shops: packs with a limit a day, week or month (限购礼包), and the daily selection (每日精选). */
export default feature({
  managers: { jingXuanShopManager: JingXuanShopManager, limitShopManager: LimitShopManager },
  pages: {
    rechargeFrame: [{ manager: LimitShopManager, tab: 2, tag: 'limitShop', label: '限购', dot: 311, funId: 56 }],
  },
});
