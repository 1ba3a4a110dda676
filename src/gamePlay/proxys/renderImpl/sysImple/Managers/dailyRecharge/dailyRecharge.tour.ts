/*
 * Brings up one recharge screen per entry. The first two return state of their manager after the
 * jump, and the third waits for its frame before it opens the page.
 */
import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { opened } from '#test/walk/opened';

const CHAINS = 77;

export default {
  KeepSpendingManager: () => {
    SysRef.keepSpending.jumpToBottomView(CHAINS, 214);
    return SysRef.keepSpending.id2Open[CHAINS][214];
  },
  AllGiftManager: () => {
    SysRef.allGift.jumpToBottomView(7, 1);
    return SysRef.allGift.gifts;
  },
  DailyRecharge: async () => {
    await opened(SysRef.daychargeFrame);
    SysRef.dailyRecharge.openMe();
  },
  QQGiftManager: () => {
    // An own property shadows whatever the instance would report, and `configurable` lets it be
    // redefined or deleted later.
    Object.defineProperty(PfApi.getMe(), 'hasExclusiveGifts', { value: true, configurable: true });
    SysRef.qqGift.openMe();
  },
};
