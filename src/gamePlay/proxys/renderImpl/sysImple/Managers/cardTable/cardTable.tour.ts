/*
 * Maps the name of each panel to a function that brings it on screen, by jumping a window to its
 * activity page or by showing the panel directly.
 */
import { ActivityType, SysRef, wishedHero } from '#game';
import { CardTableBagPanel } from './CardTableBagPanel';

const { LIMIT, NEW_CARD } = ActivityType;

export default {
  CardTable: () => {
    SysRef.newCardFrame.jumpToBottomView(NEW_CARD, 14);
    return SysRef.newCardFrame.cardTable;
  },
  LimitCardTable: () => {
    SysRef.limitManager.jumpToBottomView(LIMIT, 120);
    // Puts a wished hero in place without going through the picker.
    SysRef.limitCardTable.card = wishedHero(511003)!;
  },
  CardTableDerive: () => SysRef.limitManager.jumpToBottomView(LIMIT, 14),
  CardTableBagPanel: () => CardTableBagPanel.getMe().showPanelFromAct(SysRef.limitCardTable, null, 100),
};
