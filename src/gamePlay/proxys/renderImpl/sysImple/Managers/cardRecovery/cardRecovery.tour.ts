import { ActivityType, CardTool, SysRef } from '#game';

export default {
  NewSerCardRecovery: () => SysRef.newSerManager.jumpToBottomView(ActivityType.NEWSER, 29),
  LimitLoopCardRecovery: () => {
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 29);
    SysRef.limitLoopCardRecovery.refreshShowRecoveryCard(0, CardTool.getCards()[0]);
  },
};
