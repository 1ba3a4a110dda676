/*
 * Opens the hall and its two dialogs with fixed figures and returns each one, so they can be shown
 * without playing up to them.
 */
import { SysRef, TplTable } from '#game';
import { LuckGodTpl } from './LuckGodTpl';
import { LuckGoldPanel } from './LuckGoldPanel';
import { Reward } from './luckGodRules';
import { MythLuckGodPanel } from './MythLuckGodPanel';

export default {
  LuckGod: () => {
    SysRef.tfyManger.jumpToBottomView(19, 193);
    return SysRef.tfyManger.LuckGod;
  },
  LuckGoldPanel: () => {
    LuckGoldPanel.getMe().showMe({ price: 1000, charge: 2500, count: 1 });
    return LuckGoldPanel.getMe();
  },
  MythLuckGodPanel: () => {
    // Only the rows of this type go to the dialog; rows[0] below needs at least one.
    const rows = TplTable.getTbl(LuckGodTpl)
      .getFlattenList()
      .filter(({ type }) => type === Reward.MYTH);
    MythLuckGodPanel.getMe().showPanel({ costyb: 2500, rechargeyb: 680 }, rows, [rows[0].id]);
    return MythLuckGodPanel.getMe();
  },
};
