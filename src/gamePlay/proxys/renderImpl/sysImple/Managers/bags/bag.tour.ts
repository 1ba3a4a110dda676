import { MyLogicData } from '#game';
import { ItemBatchUsePanel } from './ItemBatchUsePanel';
import { ItemSellPanel } from './ItemSellPanel';

const items = () => Object.values(MyLogicData.data.bag.items);

export default {
  ItemBatchUsePanel: () => ItemBatchUsePanel.getMe().batchUse(items().find(({ baseInfo }) => baseInfo.useStr !== '')!),
  ItemSellPanel: () => ItemSellPanel.getMe().open4Sell(items().filter(({ baseInfo }) => baseInfo.canSold)),
};
