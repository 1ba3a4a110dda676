import { ActivityType, CardTool, SysRef } from '#game';

export default {
  NewSerCardRecovery: () => SysRef.newSerManager.jumpToBottomView(ActivityType.NEWSER, 29),
  LimitLoopCardRecovery: () => {
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 29);
    // Of those that have come far enough to go back.
    const free = CardTool.getCards().filter((hero) => !hero.disOper());
    const [card] = free.toSorted((a, b) => b.Star - a.Star || b.Level - a.Level);
    SysRef.limitLoopCardRecovery.refreshShowRecoveryCard(0, card);
    SysRef.sendRpcNotice('3.233', { cardonlyid: card.OnlyID, mode: 1 });
  },
};
