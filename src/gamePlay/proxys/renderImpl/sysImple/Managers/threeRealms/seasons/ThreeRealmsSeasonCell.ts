import { Box } from '#engine';
import { UITools } from '#game';

/** The sign of a camp that a week favours. */
export class ThreeRealmsSeasonCell extends Box<number> {
  override set dataSource(camp: number) {
    super.dataSource = camp;
    if (camp !== null && camp !== undefined) UITools.showViewSwitcherByName(this.nodes.campBox, `${camp}`);
  }
}
