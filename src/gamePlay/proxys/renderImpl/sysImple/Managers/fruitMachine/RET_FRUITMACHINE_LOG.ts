import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbFruitMachineLog } from '#netData';

/** Marks all winners with their servers. */
export class RET_FRUITMACHINE_LOG implements ICmdCustomizer {
  customizeBody(old: pbFruitMachineLog): pbFruitMachineLog {
    const prizeInfo = old.prizeInfo.map((win) => ({
      ...win,
      playerName: StrTools.nameAppendZone(win.playerName, win.zoneid),
    }));
    return { ...old, prizeInfo };
  }
}
