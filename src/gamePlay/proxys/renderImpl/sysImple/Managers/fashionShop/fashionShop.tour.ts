/*
 * Opens the try-on panel with the first offer of the shop, which has to be open before its list
 * can be read.
 */
import { SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { FashionPrevPanel } from './FashionPrevPanel';

export default {
  FashionPrevPanel: async () => {
    const { fashionShopManager } = SysRef;
    fashionShopManager.openMe();
    await until(() => fashionShopManager.isOpen);
    FashionPrevPanel.getMe().showFashion(fashionShopManager.uiLoader!.view!.listItem.array[0]);
  },
};
