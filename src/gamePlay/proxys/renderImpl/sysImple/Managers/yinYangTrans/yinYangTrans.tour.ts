import { ActivityType, CardTool, SysRef, UtilTool } from '#game';
import { YYBagPanel } from './YYBagPanel';

export default {
  YYTransAct: () => SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 62),
  /** With a result to decide on. */
  NewSerYYTransAct: () => {
    const srccardonlyid = CardTool.getCards()[0].OnlyID;
    UtilTool.fakeReceive('28.83', {
      newcard: { cardid: 600105, lev: 80 } as never,
      srccardonlyid,
      isfromcancel: false,
    });
    SysRef.newSerManager.jumpToBottomView(ActivityType.NEWSER, 62);
  },
  YYBagPanel: () => YYBagPanel.getMe().show(() => true),
};
