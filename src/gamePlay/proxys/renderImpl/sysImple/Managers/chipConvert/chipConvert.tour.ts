/*
 * Brings the exchange page and its picker on screen. The first asks for a high exchange before it
 * opens, so that a result is there to be seen.
 */
import { ActivityType, SysRef } from '#game';
import { ChipConvertBag } from './ChipConvertBag';

export default {
  ChipConvertManager: () => {
    const [antique] = SysRef.chipManager.canConvertBag();
    SysRef.chipManager.ChipConvertId = Number(antique.chipInfo.onlyid);
    const { chipConvertManager } = SysRef;
    chipConvertManager.sendRpcNotice('28.127', {
      gdonlyid: SysRef.chipManager.ChipConvertId,
      operate: 0,
      ishigh: true,
    });
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 97);
  },
  ChipConvertBag: () => ChipConvertBag.getMe().choose(() => {}),
};
