import { ActivityType, CardTool, SysRef, UtilTool } from '#game';

export default {
  NewSerCardRecovery: () => SysRef.newSerManager.jumpToBottomView(ActivityType.NEWSER, 29),
  LimitLoopCardRecovery: () => {
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 29);
    SysRef.limitLoopCardRecovery.refreshShowRecoveryCard(0, CardTool.getNewCard(100312));
    const back = ['206071', '206006', '206009', '209102'].map((itemid, i) => ({
      itemid: Number(itemid),
      itemcount: 24 >> i,
    }));
    UtilTool.fakeReceive('2.6', { dwRet: 0, szCmdID: '3.233', items: back } as never);
  },
};
