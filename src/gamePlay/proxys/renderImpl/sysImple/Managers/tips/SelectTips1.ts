import { SelectTips } from './SelectTips';

/** The same for a box that lies in another one. */
export class SelectTips1 extends SelectTips {
  protected override renderInfo(): void {
    super.renderInfo();
    this._ui.boxGetWay.visible = false;
  }
}
