/*
 * Maps the names of panels to functions that open them with items found in the player's bag.
 */
import { MyLogicData, SysRef } from '#game';
import { ItemBatchUsePanel } from './ItemBatchUsePanel';
import { ItemSellPanel } from './ItemSellPanel';

const items = () => Object.values(MyLogicData.data.bag.items);

export default {
  ItemBatchUsePanel: () => ItemBatchUsePanel.getMe().batchUse(items().find(({ baseInfo }) => baseInfo.useStr !== '')!),
  // A pile of one would move at once and close the dialog, so at least two are needed.
  VaultTips: () => SysRef.vaultTips.open(items().find(({ baseInfo, dwCount }) => baseInfo.vault && dwCount > 1)!),
  ItemSellPanel: () => ItemSellPanel.getMe().open4Sell(items().filter(({ baseInfo }) => baseInfo.canSold)),
};
