import { Box, Label, Picture } from '#engine';
import { FeatureTool, medalOf, StrTools } from '#game';
import type { TopPlayer } from './customizers';
import { KRLevTpl } from './KRLevTpl';

/** One of the best of a season. */
export class KRTopRow extends Box<TopPlayer & { readonly rank: number }> {
  override set dataSource(top: TopPlayer & { readonly rank: number }) {
    super.dataSource = top;
    if (!top) return;
    const { nBodyId, nDwId, rank, scoreVal, szName } = top;
    const medal = medalOf(rank);
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : `${rank}`;
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(nBodyId || 1);
    this.getChildByName('labName', Label)!.text = szName;
    this.getChildByName('labCP', Label)!.text = `战力 ${StrTools.getCurrencyStr(Number(scoreVal))}`;
    this.getChildByName('labScore', Label)!.text = KRLevTpl.query(nDwId)?.name ?? '';
  }
}
