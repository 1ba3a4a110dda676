import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbFruitMachineInfo } from '#netData';

/** Marks who won last with their server. */
export class RET_FRUITMACHINE_ACTION implements ICmdCustomizer {
  customizeBody(old: pbFruitMachineInfo): pbFruitMachineInfo {
    return { ...old, onPlacePlayerName: StrTools.nameAppendZone(old.onPlacePlayerName, old.zoneid) };
  }
}
