import { Box } from '#engine';
import type { ShanHaiJingAreaVO } from './vo/ShanHaiJingAreaVO';

/** An area with all that can be met in it. */
export class ShanHaiJingExploredCell extends Box<ShanHaiJingAreaVO> {
  override set dataSource(area: ShanHaiJingAreaVO) {
    super.dataSource = area;
    if (!area) return;
    this.nodes.labTitle.text = `${area.name}(${100 * area.completedPercent}%)`;
    this.nodes.listEvent.array = area.getListEventData();
  }
}
