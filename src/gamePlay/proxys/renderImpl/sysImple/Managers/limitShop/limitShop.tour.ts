import { SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { JingXuanShopTip } from './JingXuanShopTip';

export default {
  JingXuanShopTip: async () => {
    const { jingXuanShopManager: shop } = SysRef;
    await opened(shop);
    JingXuanShopTip.getMe().open(shop.uiLoader!.view!.listItem.array[1]);
    return JingXuanShopTip.getMe();
  },
};
