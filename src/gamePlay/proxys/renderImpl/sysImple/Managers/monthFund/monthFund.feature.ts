import { feature } from '#game';
import { MonCardManager } from './MonCardManager';

export default feature({
  managers: { monCardManager: MonCardManager },
  redDots: ['MONTH_CARD'],
  pages: {
    rechargeFrame: [{ manager: MonCardManager, tab: 4, tag: 'monCard', label: '月卡', dot: 'MONTH_CARD' }],
  },
});
