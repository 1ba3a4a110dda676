/*
 * Opens one tab of the hub for each name, jumping to its sub type before it returns the tab.
 */
import { SysRef } from '#game';

const JEWELS = 100;
const TREASURES = 49;

export default {
  TreasureUp: () => {
    SysRef.limitManager.jumpToBottomView(2, TREASURES);
    return SysRef.limitManager.id2Open[2][TREASURES];
  },
  UpgradeTab: () => {
    SysRef.limitManager.jumpToBottomView(2, JEWELS);
    return SysRef.limitManager.id2Open[2][JEWELS];
  },
};
