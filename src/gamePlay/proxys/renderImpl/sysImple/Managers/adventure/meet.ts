import { ItemTool, MessageBoxItem, StrTools, SysRef, Texts } from '#game';
import type { pbFAEventDetail } from '#netData';
import { AdventureAsk } from './AdventureAsk';
import { AdventureChallengeManager } from './AdventureChallengeManager';
import { AdventureEvents } from './AdventureEvents';
import type { AdventureEventTpl } from './AdventureEventTpl';
import { AdventureRedPackManager } from './AdventureRedPackManager';
import { AdventureTreasureBoxManager } from './AdventureTreasureBoxManager';

/** Title of the box for something found. */
const FOUND = 22; // 意外之喜
const TAKE = 21; // 收下

/** The player stands before what a stone holds. */
export function meet({ eventtype, param1 }: pbFAEventDetail, row: AdventureEventTpl): void {
  if (eventtype === AdventureEvents.SHOP) SysRef.adventureShop.checkShowGoods(SysRef.adventureBoard.shopInfo);
  else if (eventtype === AdventureEvents.FIGHT) AdventureChallengeManager.getMe().openByRobotID(param1);
  else if (eventtype === AdventureEvents.REDPACK) AdventureRedPackManager.getMe().open();
  else if (eventtype === AdventureEvents.BOX) AdventureTreasureBoxManager.getMe().openByData(row);
  else if (eventtype === AdventureEvents.ITEM) {
    const [title, take, cancel] = [FOUND, TAKE, Texts.CANCEL].map((id) => StrTools.getLocalText(id));
    const got = (): void => SysRef.adventureBoard.ask(AdventureAsk.EOT_PROCESSEVENT);
    MessageBoxItem.showMsg(ItemTool.splitAsItem(row.imgItem), '', got, '', true, null, title, take, cancel);
  }
}
