import { Box } from '#engine';
import type { CretState } from '#game';

/** A status as its picture, with how often it lies on the fighter. */
export class BuffIconCell extends Box<CretState> {
  override set dataSource(state: CretState) {
    super.dataSource = state;
    const { statusplies = 0, templateInfo } = state;
    this.nodes.imgIcon.resID = templateInfo ? `${templateInfo.icon}.png` : '';
    this.nodes.labCount.text = statusplies > 1 ? `${statusplies}` : '';
  }
}
