/*
 * Opens the war drum page and the reset tip in turn, for the hero with the most stars.
 */
import { CardTool, SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { WarDrumResetTip } from './WarDrumResetTip';

const hero = () => CardTool.getCards().toSorted((a, b) => b.Star - a.Star)[0];

export default {
  WarDrumPanel: async () => {
    SysRef.cardMain.openCard(hero());
    // It closes what was there before it.
    await until(() => SysRef.cardMain.isOpen);
    SysRef.warDrumPanel.openMe();
  },
  WarDrumResetTip: async () => {
    const { OnlyID } = hero();
    SysRef.sendRpcNotice('3.190', { operate: 1, cardonlyid: OnlyID });
    // The refund is listed by level, so the tip waits until the raise has reached the card.
    await until(() => CardTool.getCard(OnlyID)?.wardrumLev);
    WarDrumResetTip.getMe().open({ card: hero() });
  },
};
