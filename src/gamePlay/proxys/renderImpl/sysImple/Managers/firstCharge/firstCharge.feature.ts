import type { PageHost } from '#game';
import { feature } from '#game';
import { DayCharge, DaysCharge } from './DayCharge';
import { DaychargeFrameManager } from './DaychargeFrameManager';
import { LuxFChargeManager } from './LuxFChargeManager';
import { LuxFRechargeManager } from './LuxFRechargeManager';

declare module '#game' {
  interface PageHosts {
    daychargeFrame: PageHost;
  }
}

/** Shops: gifts for the first payments, and for payments of a day (今日充值). */
export default feature({
  managers: {
    luxFChargeMan: LuxFChargeManager,
    luxFRechargeMan: LuxFRechargeManager,
    daychargeFrame: DaychargeFrameManager,
  },
  pages: {
    // Other strips have the same name: the tags tell them apart.
    daychargeFrame: [
      { manager: DayCharge, tab: 1, tag: 'dayCharge', label: '今日充值', dot: 'DAY_CHARGE' },
      { manager: DaysCharge, tab: 2, tag: 'daysCharge', label: '累日充值', dot: 'DAYS_CHARGE' },
    ],
  },
  redDots: ['DAY_CHARGE', 'DAYS_CHARGE'],
});
