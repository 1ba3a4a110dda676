/*
 * Marks both sides of each fight report with their servers. The answer is built anew from infos
 * alone.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbRaceFightSave } from '#netData';

export class RET_LOG_CUS implements ICmdCustomizer {
  customizeBody({ infos }: pbRaceFightSave): pbRaceFightSave {
    // Taken off StrTools and called bare, so nameWithZone must not depend on this.
    const { nameWithZone } = StrTools;
    return {
      infos: infos.map((row) => ({
        ...row,
        myname: nameWithZone(row.myname, row.myonlyid),
        targetname: nameWithZone(row.targetname, row.targetonlyid),
      })),
    };
  }
}
