import { SysRef, standBattle, TplTable } from '#game';
import { pause } from '#test/walk/waiting';
import { AdventrueStoreManager } from './AdventrueStoreManager';
import { AdventureAsk } from './AdventureAsk';
import { AdventureChallengeManager } from './AdventureChallengeManager';
import { AdventureEventTpl } from './AdventureEventTpl';
import { AdventureTreasureBoxManager } from './AdventureTreasureBoxManager';

const FIGHT = 67360005;
const CHEST = 6;

export default {
  // Another feature has a class with the name of this one's.
  AdventureWay: () => {
    SysRef.festActManager.jumpToBottomView(11, 65);
    return SysRef.adventureAct;
  },
  AdventrueStoreManager: () => {
    const { adventureBoard: board } = SysRef;
    board.ask(AdventureAsk.EOT_REFRESHSHOP);
    AdventrueStoreManager.getMe().open({ time: board.shopCount });
  },
  AdventureShop: async () => {
    const { adventureBoard: board } = SysRef;
    board.ask(AdventureAsk.EOT_REFRESHSHOP);
    await pause(500);
    SysRef.adventureShop.checkShowGoods(board.shopInfo);
  },
  AdventureChallengeManager: () => AdventureChallengeManager.getMe().openByRobotID(6),
  AdventureField: () => standBattle(FIGHT, SysRef.adventureField),
  AdventureTreasureBoxManager: () =>
    AdventureTreasureBoxManager.getMe().openByData(TplTable.getTbl(AdventureEventTpl).getFlattenList()[CHEST]),
};
