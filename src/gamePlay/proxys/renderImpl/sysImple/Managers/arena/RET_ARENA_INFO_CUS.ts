/*
 * Puts the server's mark on the targets' names in an arena answer. Answer and targets are copied,
 * so the object received keeps its plain names.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stQueryRaceInfoRet } from '#netData';

/** Rivals carry the mark of their server. */
export class RET_ARENA_INFO_CUS implements ICmdCustomizer {
  customizeBody(info: stQueryRaceInfoRet): stQueryRaceInfoRet {
    const targets = info.targets.map((target) => ({
      ...target,
      name: StrTools.nameWithZone(target.name, target.onlyid),
    }));
    return { ...info, targets };
  }
}
