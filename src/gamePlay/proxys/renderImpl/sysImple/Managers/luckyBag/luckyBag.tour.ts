import { SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { LuckyWelfareBagLog } from './LuckyWelfareBagLog';
import { LuckyWelfareBagRwd } from './LuckyWelfareBagRwd';
import { LuckyWelfareBagRwdPanel } from './LuckyWelfareBagRwdPanel';
import { LuckyWelfareBagTpl } from './LuckyWelfareBagTpl';

const found = (itemid: number) => ({ nIndex: 1, item: { itemid, itemcount: 2 } });

export default {
  LuckyWelfareBagManager: () => SysRef.luckyWelfareBagManager.openMe(),
  LuckyWelfareBagSvrPoint: async () => {
    await opened(SysRef.luckyWelfareBagManager);
    SysRef.luckyWelfareBagManager._luckyWelfareBagSvrPoint.openMe();
  },
  LuckyWelfareShop: async () => {
    await opened(SysRef.luckyWelfareBagManager);
    SysRef.luckyWelfareBagManager._luckyWelfareShop.openMe();
  },
  LuckyWelfareBagRwd: () => LuckyWelfareBagRwd.getMe().open(LuckyWelfareBagTpl.queryByType(1), 10),
  LuckyWelfareBagRwdPanel: () => LuckyWelfareBagRwdPanel.getMe().open(found(209102), 3),
  LuckyWelfareBagLog: () =>
    LuckyWelfareBagLog.getMe().open({
      self: [206071, 209102, 208103].map((id, i) => ({ dwtime: 1e9 + 9000 * i, ...found(id) })),
    }),
};
