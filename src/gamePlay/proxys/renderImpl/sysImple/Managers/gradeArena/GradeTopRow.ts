import { Box } from '#engine';
import { FeatureTool, showPlace } from '#game';
import type { stDwrTopRankDetail } from '#netData';
import { JuezhanTpl } from './JuezhanTpl';

interface GradeTop extends stDwrTopRankDetail {
  readonly rank: number;
  readonly name: string;
}

/** One of the best of a season. */
export class GradeTopRow extends Box<GradeTop> {
  override set dataSource(top: GradeTop) {
    super.dataSource = top;
    if (!top) return;
    const { nBodyId, nDwId, name, rank, scoreVal } = top;
    showPlace(this, rank);
    this.nodes.imgHead.skin = FeatureTool.getIcon(nBodyId || 1);
    this.nodes.labName.text = name;
    this.nodes.labCP.text = JuezhanTpl.nameOf(nDwId);
    this.nodes.labScore.text = `${scoreVal}分`;
  }
}
