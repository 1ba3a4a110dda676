import { Box, Label, Picture } from '#engine';
import { ShanHaiJingAreaDetail } from './ShanHaiJingAreaDetail';
import type { ShanHaiJingAreaVO } from './vo/ShanHaiJingAreaVO';

/** Degrees clockwise from the right: 12 o'clock. */
const TOP = -90;
const MIST = '#0C2A2AA0';

/** An area's picture: mist lies on what isn't explored, and parts clockwise. */
export class ShanHaiJingAreaCell extends Box<ShanHaiJingAreaVO> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('imgIcon')!.on('click', this, () => {
      if (this.dataSource) ShanHaiJingAreaDetail.getMe().open({ area: this.dataSource });
    });
  }

  override set dataSource(area: ShanHaiJingAreaVO) {
    super.dataSource = area;
    if (!area) return;
    const { canGetReward, completedPercent, name, tpl } = area;
    this.getChildByName('imgIcon', Picture)!.skin = tpl.areaIcon;
    this.getChildByName('labCompletedPercent', Label)!.text = `${Math.ceil(100 * completedPercent)}`;
    const label = this.getChildByName('labName', Label);
    if (label) label.text = name;
    const tip = this.getChildByName('imgTip');
    if (tip) tip.visible = canGetReward;
    this._cover(completedPercent);
  }

  private _cover(explored: number): void {
    const mist = this.getChildByName('imgMask')!;
    mist.visible = explored < 1;
    mist.graphics.clear();
    const radius = mist.width / 2;
    mist.graphics.fillPie(radius, radius, radius, TOP + 360 * explored, TOP + 360, MIST);
  }
}
