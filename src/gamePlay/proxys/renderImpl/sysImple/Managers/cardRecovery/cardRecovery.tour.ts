/*
 * Opens both recovery panels for the tour. The second is filled by hand with a hero and an answer
 * in the form of "3.233", so it shows items without a request.
 */
import { ActivityType, CardTool, SysRef } from '#game';
import { until } from '#test/walk/waiting';

/** Of ten stars and two. */
const ASCENDED = 100312;

export default {
  NewSerCardRecovery: () => SysRef.newSerManager.jumpToBottomView(ActivityType.NEWSER, 29),
  LimitLoopCardRecovery: async () => {
    const { limitLoopCardRecovery: recovery } = SysRef;
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 29);
    await until(() => recovery.isOpen);
    recovery.refreshShowRecoveryCard(CardTool.getNewCard(ASCENDED));
    // Halves the count from item to item: 24, 12, 6, 3.
    const items = [206071, 206006, 206009, 209102].map((itemid, i) => ({ itemid, itemcount: 24 >> i }));
    recovery.handleRecover({ dwRet: 0, szCmdID: '3.233', items } as never);
  },
};
