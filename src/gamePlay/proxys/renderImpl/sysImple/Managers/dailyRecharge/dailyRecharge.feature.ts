import { feature } from '#game';
import { AllGiftAct } from './AllGiftAct';
import { DailyRecharge } from './DailyRecharge';
import { KeepSpendingAct } from './KeepSpendingAct';
import { QQGiftManager } from './QQGiftManager';

export default feature({
  managers: { keepSpending: KeepSpendingAct, allGift: AllGiftAct, dailyRecharge: DailyRecharge, qqGift: QQGiftManager },
  redDots: ['LIANSUOLIBAO', 'ALL_GIFT', 'DAILY_RECHARGE'],
  pages: {
    daychargeFrame: [
      { manager: DailyRecharge, tab: 3, tag: 'dailyRecharge', label: '每日累充', dot: 'DAILY_RECHARGE' },
    ],
  },
});
