import type { RankTier } from '#game';
import { record, TplTable } from '#game';

/** What places of the ranking of camp towers get. */
export class RaceTowerRankTpl extends record('mydb_zhongzutapaihang_tbl', {
  /** The last place that gets it. */
  rank: 'rank|d',
  rwd: 'rwd|s',
}) {
  static get tiers(): readonly RankTier[] {
    return TplTable.getTbl(RaceTowerRankTpl)
      .getFlattenList()
      .map(({ rank: last, rwd }, i, rows) => ({
        first: (rows[i - 1]?.rank ?? 0) + 1,
        last,
        rwds: rwd.replaceAll(',', '_').replaceAll(';', '|'),
      }));
  }
}
