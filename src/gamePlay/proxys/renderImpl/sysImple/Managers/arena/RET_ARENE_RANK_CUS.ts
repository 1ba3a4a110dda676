/*
 * Marks the names in the ranking in the same way, row by row on copies; the list's other fields
 * pass through.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stRaceRankList } from '#netData';

export class RET_ARENE_RANK_CUS implements ICmdCustomizer {
  customizeBody(list: stRaceRankList): stRaceRankList {
    return { ...list, infos: list.infos.map((row) => ({ ...row, name: StrTools.nameWithZone(row.name, row.onlyid) })) };
  }
}
