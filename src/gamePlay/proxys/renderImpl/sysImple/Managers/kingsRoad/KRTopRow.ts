/*
 * Fills one row of the season's ranking from a player's record and rank: place, portrait, name,
 * power and the name of the tier.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, showPlace } from '#game';
import type { TopPlayer } from './customizers';
import { KRLevTpl } from './KRLevTpl';

/** One of the best of a season. */
export class KRTopRow extends Box<TopPlayer & { readonly rank: number }> {
  override set dataSource(top: TopPlayer & { readonly rank: number }) {
    super.dataSource = top;
    // An empty row stops here, as the destructuring below would throw on null.
    if (!top) return;
    const { nBodyId, nDwId, rank, scoreVal, szName } = top;
    showPlace(this, rank);
    this.nodes.imgHead.skin = FeatureTool.getIcon(nBodyId || 1);
    this.nodes.labName.text = szName;
    this.nodes.labCP.text = `战力 ${StrTools.getCurrencyStr(Number(scoreVal))}`;
    this.nodes.labScore.text = KRLevTpl.query(nDwId)?.name ?? '';
  }
}
