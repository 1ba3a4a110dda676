import { feature } from '#game';
import { AllGiftAct } from './AllGiftAct';
import { DailyRecharge } from './DailyRecharge';
import { KeepSpendingAct } from './KeepSpendingAct';
import { QQGiftManager } from './QQGiftManager';

/** Shops: gifts for what was paid on a day, and packs that follow one another. */
export default feature({
  managers: { keepSpending: KeepSpendingAct, allGift: AllGiftAct, dailyRecharge: DailyRecharge, qqGift: QQGiftManager },
  redDots: ['LIANSUOLIBAO', 'ALL_GIFT', 'DAILY_RECHARGE'],
  pages: {
    daychargeFrame: [
      { manager: DailyRecharge, tab: 3, tag: 'dailyRecharge', label: '每日累充', dot: 'DAILY_RECHARGE' },
    ],
  },
});
