import { SysRef } from '#game';

const JEWELS = 100;

export default {
  UpgradeTab: () => {
    SysRef.limitManager.jumpToBottomView(2, JEWELS);
    return SysRef.limitManager.id2Open[2][JEWELS];
  },
};
