import { SysRef } from '#game';

export default {
  ZhenFaPanel: () => SysRef.zhenFaPanel.open({ man: SysRef.cardFormatManager, fmtType: 0, zhenFa: 1 }),
  ZhenfaTips: () => SysRef.zhenfaTips.open({ type: 2, lev: 3 }),
};
