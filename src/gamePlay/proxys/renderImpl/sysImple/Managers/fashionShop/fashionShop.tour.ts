import { SysRef } from '#game';
import { FashionPrevPanel } from './FashionPrevPanel';

export default {
  FashionPrevPanel: async () => {
    const { fashionShopManager } = SysRef;
    fashionShopManager.openMe();
    while (!fashionShopManager.isOpen) await new Promise((done) => setTimeout(done, 50));
    FashionPrevPanel.getMe().showFashion(fashionShopManager.uiLoader!.view!.listItem.array[0]);
  },
};
