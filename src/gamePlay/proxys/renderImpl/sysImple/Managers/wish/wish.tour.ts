/*
 * Brings the exchange page to the state where a hero is chosen, by opening the altar and
 * confirming the first entry of the picker, and returns the manager. Each step waits for the panel
 * before it.
 */
import { PickPanel, SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';

export default {
  /** With a hero who may go home. */
  WishExchangeManager: async () => {
    SysRef.wishMan.openMe();
    await opened(SysRef.wishExchange);
    SysRef.wishExchange.uiLoader!.view!.imgNobody.emit('click', null as never);
    const pick = PickPanel.getMe();
    await until(() => pick.isOpen);
    const { btnSure, listPick } = pick.uiLoader!.view!;
    // WishExchangeManager puts idle heroes first, so this entry is a free one if there is any.
    listPick.selectedIndex = 0;
    btnSure.emit('click', null as never);
    await until(() => !pick.isOpen);
    return SysRef.wishExchange;
  },
};
