import { SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { HefuActGift } from './HefuActGift';
import type { HefuTarget } from './HefuTarget';

const HE_FU = 3;

const tab = (subType: number) => async () => {
  SysRef.hefuManager.jumpToBottomView(HE_FU, subType);
  const shown = SysRef.hefuManager.id2Open[HE_FU][subType];
  await until(() => shown.title);
  return shown;
};

export default {
  HefuTarget: tab(1),
  HefuRewardManager: tab(2),
  HefuShopManager: tab(3),
  HefuTasks: tab(4),
  HefuGiveBack: tab(5),
  HefuActGift: async () => {
    const target = (await tab(1)()) as HefuTarget;
    HefuActGift.getMe().showPanel(target.items, target);
    return HefuActGift.getMe();
  },
};
