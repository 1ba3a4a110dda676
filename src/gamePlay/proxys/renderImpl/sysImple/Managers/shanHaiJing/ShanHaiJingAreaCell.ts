/*
 * Draws one area of a chapter and opens its details on a tap. Setting dataSource fills the picture
 * and labels, then redraws the mist.
 */
import { Box } from '#engine';
import { ShanHaiJingAreaDetail } from './ShanHaiJingAreaDetail';
import type { ShanHaiJingAreaVO } from './vo/ShanHaiJingAreaVO';

/** Degrees clockwise from the right: 12 o'clock. */
const TOP = -90;
const MIST = '#0C2A2AA0';

/** An area's picture: mist lies on what isn't explored, and parts clockwise. */
export class ShanHaiJingAreaCell extends Box<ShanHaiJingAreaVO> {
  /**
   * The area is read at the tap, so a cell that was given another one opens the right details.
   */
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgIcon.on('click', this, () => {
      if (this.dataSource) ShanHaiJingAreaDetail.getMe().open({ area: this.dataSource });
    });
  }

  override set dataSource(area: ShanHaiJingAreaVO) {
    super.dataSource = area;
    if (!area) return;
    const { canGetReward, completedPercent, name, tpl } = area;
    this.nodes.imgIcon.skin = tpl.areaIcon;
    // Rounded up: 0.001 already shows as 1.
    this.nodes.labCompletedPercent.text = `${Math.ceil(100 * completedPercent)}`;
    const label = this.nodes.labName;
    if (label) label.text = name;
    const tip = this.nodes.imgTip;
    if (tip) tip.visible = canGetReward;
    this._cover(completedPercent);
  }

  /**
   * With 0.25 explored the mist runs from 0 to 270 degrees, leaving 12 to 3 o'clock open. Without
   * the clearing, old pies would stay underneath.
   */
  private _cover(explored: number): void {
    const mist = this.nodes.imgMask;
    mist.visible = explored < 1;
    mist.graphics.clear();
    const radius = mist.width / 2;
    mist.graphics.fillPie(radius, radius, radius, TOP + 360 * explored, TOP + 360, MIST);
  }
}
