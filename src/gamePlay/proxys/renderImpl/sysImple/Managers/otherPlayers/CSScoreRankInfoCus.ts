/*
 * Replaces each name in a cross-server score ranking with what nameOf makes of the name and the
 * player's id; top3 passes through as it came.
 */
import type { ICmdCustomizer } from '#game';
import type { stCrosssvrScoreValRankInfo, stReturnCrossSvrScoreValRankData } from '#netData';
import { nameOf } from '#src/gamePlay/proxys/logicImpl/cmd/nameOf';

type ScoreRow = Omit<stCrosssvrScoreValRankInfo, 'szName'> & { readonly szName: string };
type ScoreRanking = Omit<stReturnCrossSvrScoreValRankData, 'infos'> & { readonly infos: readonly ScoreRow[] };

/** Names to read, with the marks of their servers. */
export class CSScoreRankInfoCus implements ICmdCustomizer {
  /**
   * Rows are copied, so the received message keeps its raw names.
   */
  customizeBody({ infos, top3 }: stReturnCrossSvrScoreValRankData): ScoreRanking {
    return { top3, infos: infos.map((row) => ({ ...row, szName: nameOf(row.szName, row.onlyId) })) };
  }
}
