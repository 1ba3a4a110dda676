/*
 * Maps names of views to functions that open each one and return what is to be looked at. The tabs
 * go through the manager's jump, while the bag panel is opened directly with a wished hero.
 */
import { SysRef, wishedHero } from '#game';
import { opened } from '#test/walk/opened';
import { HuangZuJiangLinBagPanel } from './HuangZuJiangLinBagPanel';

const TYPE = 70;
const HERO = 511011;

const tab = (subType: number) => () => {
  SysRef.huangZuJiangLinManager.jumpToBottomView(TYPE, subType);
  return SysRef.huangZuJiangLinManager.id2Open[TYPE][subType];
};

export default {
  HuangZuJiangLinAct: async () => {
    const gate = tab(187)();
    await opened(gate);
    // The wish is set only once the gate is open, so it lands on a view that is already there.
    SysRef.huangZuJiangLinManager.hjjlMuBiao.card = wishedHero(HERO)!;
    return gate;
  },
  HuangZuJiangLinBaseGift: tab(188),
  HuangZuJiangLinTask: tab(189),
  HuangZuJiangLinGrowthGift: tab(190),
  HuangZuRewardManager: () => SysRef.huangZuJiangLinManager.huangZuKaoShang.openMe(),
  HuangZuJiangLinBagPanel: () => {
    HuangZuJiangLinBagPanel.getMe().showPanel(wishedHero(HERO), 50);
    return HuangZuJiangLinBagPanel.getMe();
  },
};
