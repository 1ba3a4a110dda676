/*
 * Maps views to the steps that open them; the dialog needs its panel open, the sale tab selected
 * and a box tapped before it can be returned.
 */
import { SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { PreCardTips } from './PreCardTips';

export default {
  PreCardAct: () => SysRef.preCardFrame.jumpToBottomView(33, 330),
  CardLoginAct: () => SysRef.cardLoginFrame.jumpToBottomView(35, 350),
  PreCardTips: async () => {
    const { preCard } = SysRef.preCardFrame;
    SysRef.preCardFrame.jumpToBottomView(33, 330);
    await opened(preCard);
    preCard.uiLoader!.view!.tabAddLogin.selectedIndex = 1;
    preCard.onBoxClick(0);
    return PreCardTips.getMe();
  },
};
