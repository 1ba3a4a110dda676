import { feature } from '#game';
import { IndulgenceManager } from './IndulgenceManager';
import { LuxuryManager } from './LuxuryManager';
import { MonCardManager } from './MonCardManager';

/** Shops: month cards (月卡) and funds that pay every day. */
export default feature({
  managers: { monCardManager: MonCardManager, indulgenceManager: IndulgenceManager, luxuryManager: LuxuryManager },
  redDots: ['MONTH_CARD', 'MONTH_FUND'],
  pages: {
    jijinzhuManager: [
      { manager: IndulgenceManager, tab: 1, tag: 'fund_indulgence', label: '至尊', dot: 'MONTH_FUND' },
      { manager: LuxuryManager, tab: 2, tag: 'fund_luxury', label: '豪华', dot: 370 },
    ],
    rechargeFrame: [{ manager: MonCardManager, tab: 4, tag: 'monCard', label: '月卡', dot: 'MONTH_CARD' }],
  },
});
