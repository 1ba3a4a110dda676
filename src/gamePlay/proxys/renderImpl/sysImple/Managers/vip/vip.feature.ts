import { feature } from '#game';
import { DailyPickManager } from './DailyPickManager';
import { VipGiftManager } from './VipGiftManager';
import { VipManager } from './VipManager';

/** Shops: VIP levels, what they give every day, and their packs (贵客礼包). */
export default feature({
  managers: { vipManager: VipManager, vipGiftManager: VipGiftManager, dailyPick: DailyPickManager },
  redDots: ['VIP_REWARD', 'VIP_DAILY'],
  pages: {
    rechargeFrame: [
      { manager: VipManager, tab: 1, tag: 'Vip', label: 'VIP', dot: 333 },
      { manager: VipGiftManager, tab: 8, tag: 'vipGift', label: '礼包', dot: 305 },
      { manager: DailyPickManager, tab: 9, tag: 'choice', label: '精选', dot: 306 },
    ],
  },
});
