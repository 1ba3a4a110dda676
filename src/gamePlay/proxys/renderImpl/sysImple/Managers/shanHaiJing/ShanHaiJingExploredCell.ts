import { Box, Label, List } from '#engine';
import type { ShanHaiJingChapterTipsCell } from './ShanHaiJingChapterTipsCell';
import type { ShanHaiJingAreaVO } from './vo/ShanHaiJingAreaVO';

/** An area with all that can be met in it. */
export class ShanHaiJingExploredCell extends Box<ShanHaiJingAreaVO> {
  override set dataSource(area: ShanHaiJingAreaVO) {
    super.dataSource = area;
    if (!area) return;
    this.getChildByName('labTitle', Label)!.text = `${area.name}(${100 * area.completedPercent}%)`;
    this.getChildByName('listEvent', List<ShanHaiJingChapterTipsCell>)!.array = area.getListEventData();
  }
}
