/*
 * Opens each window of the draw with something to show: the main one by the jump to its festival
 * page, the log with five entries counting 1 to 5.
 */
import { SysRef } from '#game';
import { QixiLootGift } from './QixiLootGift';
import { QixiLootReward } from './QixiLootReward';
import { QixiLootTpl } from './QixiLootTpl';

export default {
  QixiLootManager: () => {
    SysRef.festActManager.jumpToBottomView(11, 101);
    return SysRef.qixiLoot;
  },
  QixiLootGift: () => QixiLootGift.getMe().showPanel(QixiLootTpl.ofType(0)),
  QixiLootReward: () =>
    QixiLootReward.getMe().showPanel(
      [209102, 701001, 701013, 701002, 206071].map((itemid, i) => ({ itemid, itemcount: 1 + i })),
    ),
};
