import type { Button } from '#engine';
import { Tween } from '#engine';
import { motion } from '#src/game/orv/render/motion';
import type { yingxiongxinxiUI } from '#views';

/** The buttons of what only some heroes have, folded into one. */
export class SwitchBox {
  private readonly _switchBtnSort: Readonly<Record<number, Button>>;
  private readonly _boxSwitchX: number;
  private readonly _boxSwitchY: number;
  private _boxSwitchVis = false;

  constructor(private readonly _ui: yingxiongxinxiUI) {
    const { boxSwitch, btnBreakCard, btnFeature, btnPellet, btnSwitchHide, btnSwitchShow, btnWarDrum } = _ui;
    this._switchBtnSort = { 1: btnPellet, 2: btnFeature, 3: btnWarDrum, 4: btnBreakCard };
    this._boxSwitchX = boxSwitch.x;
    this._boxSwitchY = boxSwitch.y;
    btnSwitchHide.on('click', this, () => this.unfold(true));
    btnSwitchShow.on('click', this, () => this.unfold(false));
  }

  /** Folded, or away with its button. */
  reset(isOwned: boolean): void {
    const { boxSwitch, btnSwitchHide, btnSwitchShow } = this._ui;
    const hasAny = Object.values(this._switchBtnSort).some(({ visible }) => visible);
    Tween.clearAll(boxSwitch);
    this._boxSwitchVis = false;
    boxSwitch.visible = false;
    btnSwitchHide.visible = isOwned && hasAny;
    btnSwitchShow.visible = false;
    Object.assign(boxSwitch, { x: btnSwitchHide.x, y: btnSwitchHide.y, scaleX: 0, scaleY: 0, alpha: 0 });
    this.sortSwitchBtn();
  }

  unfold(on: boolean): void {
    if (on === this._boxSwitchVis) return;
    const { boxSwitch, btnSwitchHide, btnSwitchShow } = this._ui;
    this._boxSwitchVis = on;
    btnSwitchHide.visible = !on;
    btnSwitchShow.visible = on;
    boxSwitch.visible = true;
    const { time, ease } = motion.tip;
    const place = on
      ? { x: this._boxSwitchX, y: this._boxSwitchY, scaleX: 1, scaleY: 1, alpha: 1 }
      : { x: this._boxSwitchX, y: this._boxSwitchY, scaleX: 0, scaleY: 0, alpha: 0 };
    const complete = (): void => {
      boxSwitch.visible = on;
    };
    Tween.to(boxSwitch, place, time, { ease, coverBefore: true, complete });
  }

  /** The ground fits the buttons that show. */
  sortSwitchBtn(): void {
    const { btnXiuxian, HWrapSwitch, imgSbtn } = this._ui;
    const count = Object.values(this._switchBtnSort).filter(({ visible }) => visible).length;
    const width = Number(imgSbtn.ui.width);
    HWrapSwitch.refresh();
    imgSbtn.width = count === 1 ? width / 2 + 33 : width;
    imgSbtn.height = Math.ceil(count / 2) * 2 * btnXiuxian.height;
  }
}
