import type { View } from '#engine';
import type { DisplayVBox } from '../../../../../../game/orv/render/sysTools/comp/script/DisplayVBox';
import { UIStage } from '../../UIStage';
import { TipsBase } from './TipsBase';

type ColumnView = View & { readonly boxInfo: DisplayVBox };

/** A tip whose sections stand in one column, and are as high as what they show. */
export abstract class ColumnTip<V extends ColumnView = ColumnView, Info = unknown> extends TipsBase<V, Info> {
  protected override resizePanel(): void {
    const { boxInfo } = this._ui;
    boxInfo.renderShow();
    this._ui.height = boxInfo.height + 2 * boxInfo.y;
    UIStage.getInstance().checkUpdateUIShield();
  }
}
