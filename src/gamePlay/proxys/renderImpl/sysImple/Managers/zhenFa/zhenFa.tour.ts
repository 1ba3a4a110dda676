import { SysRef } from '#game';
import { until } from '#test/walk/waiting';

export default {
  // The editor of line-ups asks for it.
  ZhenFaPanel: async () => {
    const { cardFormatManager: man, zhenFaPanel } = SysRef;
    man.openID(0);
    await until(() => man.isOpen);
    zhenFaPanel.open({ man, fmtType: 0, zhenFa: 1 });
  },
  ZhenfaTips: () => SysRef.zhenfaTips.open({ type: 2, lev: 3 }),
};
