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
  QixiLootReward: () => QixiLootReward.getMe().showPanel([{ itemid: 209102, itemcount: 3 }]),
};
