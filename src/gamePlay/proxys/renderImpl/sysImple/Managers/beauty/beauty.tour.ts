/*
 * Brings each view of the feature to the screen by its name, with made-up data where a panel needs
 * some. Pages open through a tab of beautyManager, panels through their own showMe or open, with
 * callbacks that do nothing.
 */
import { SysRef } from '#game';
import { BeautyFriendPanel } from './BeautyFriendPanel';
import { BeautyGiftPanel } from './BeautyGiftPanel';
import { BeautyOperPanel } from './BeautyOperPanel';
import { BeautySpotPanel } from './BeautySpotPanel';
import { BeautySpotTpl } from './tpl/BeautySpotTpl';

const friend = (szName: string, show: boolean) => ({
  dwOnlyId: 1,
  szName,
  headId: 1,
  nSex: 0,
  headFrameId: 1,
  headFrameEndTime: 0,
  lev: 62,
  show,
});

export default {
  BeautyManager: () => {
    // Chosen before the tab opens, so that the page comes up with her.
    SysRef.beautyManager.beautyId = 6;
    SysRef.beautyManager.openTab(0);
  },
  BeautyHome: () => {
    SysRef.beautyManager.beautyId = 2;
    SysRef.beautyManager.openTab(0);
  },
  BeautyFormat: () => SysRef.beautyManager.openTab(1),
  BeautyOuting: () => SysRef.beautyManager.openTab(2),
  BeautySpotPanel: () => BeautySpotPanel.getMe().open(BeautySpotTpl.all()[0]),
  BeautyChangePanel: () =>
    SysRef.beautyChangePanel.showMe({ man: SysRef.cardFormatManager, fmtType: 0, beautyplanid: 0 }),
  // Beauty 1 already holds place 0, so her row can show as taken.
  BeautyOperPanel: () => BeautyOperPanel.getMe().showMe(0, [1, 0, 0], () => {}),
  BeautyGiftPanel: () => BeautyGiftPanel.getMe().showMe(661302, () => {}),
  BeautyFriendPanel: () => BeautyFriendPanel.getMe().showMe([friend('渡口小舟', false), friend('听潮', true)]),
};
