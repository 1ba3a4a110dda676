import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stQueryRank_Ret } from '#netData';

/** Each row with its place, and with the mark of its player's server. */
export class RankInfoCus implements ICmdCustomizer {
  customizeBody(ranking: stQueryRank_Ret): stQueryRank_Ret {
    const info = ranking.info.map((row, i) => ({
      ...row,
      rank: row.rank || i + 1,
      szName: StrTools.nameWithZone(row.szName, row.guid),
    }));
    return { ...ranking, info };
  }
}
