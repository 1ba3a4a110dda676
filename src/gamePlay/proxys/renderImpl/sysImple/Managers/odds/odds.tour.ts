/*
 * Opens the odds page from the golden eggs' view, once that page stands open, and hands it back.
 */
import { OddsPanel, SysRef } from '#game';
import { opened } from '#test/walk/opened';

export default {
  /** Those of the golden eggs. */
  OddsPanel: async () => {
    const { goldEggManager: eggs } = SysRef;
    eggs.jumpToBottomView(10, 30);
    await opened(eggs._GoldEgg);
    OddsPanel.getMe().show(eggs._GoldEgg.odds);
    return OddsPanel.getMe();
  },
};
