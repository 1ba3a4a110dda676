import { StrTools, SysRef } from '#game';
import { JuLongBaoZangRecordPanel } from './JuLongBaoZangRecordPanel';

const tab = (type: number, subType: number) => () => {
  const hub = type === 2 ? SysRef.limitManager : SysRef.newSerManager;
  hub.jumpToBottomView(type, subType);
  return hub.id2Open[type][subType];
};

export default {
  JuLongBaoZangManager: tab(2, 197),
  JuLongBaoZangGift: tab(4, 198),
  JuLongBaoZangRecordPanel: () => {
    JuLongBaoZangRecordPanel.getMe().open({
      log: [{ desc: StrTools.formatHTMLById(1521 /* 第[0]轮第[1]次：得[3][2] */, [1, 1, 300, '鸣玉']) }],
    });
    return JuLongBaoZangRecordPanel.getMe();
  },
};
