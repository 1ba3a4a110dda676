import { Box, Label, Picture } from '#engine';
import { FeatureTool, medalOf } from '#game';
import type { stDwrTopRankDetail } from '#netData';
import { JuezhanTpl } from './JuezhanTpl';

export interface GradeTop extends stDwrTopRankDetail {
  readonly rank: number;
  readonly name: string;
}

/** One of the best of a season. */
export class GradeTopRow extends Box<GradeTop> {
  override set dataSource(top: GradeTop) {
    super.dataSource = top;
    if (!top) return;
    const { nBodyId, nDwId, name, rank, scoreVal } = top;
    const medal = medalOf(rank);
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : `${rank}`;
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(nBodyId || 1);
    this.getChildByName('labName', Label)!.text = name;
    this.getChildByName('labCP', Label)!.text = JuezhanTpl.nameOf(nDwId);
    this.getChildByName('labScore', Label)!.text = `${scoreVal}分`;
  }
}
