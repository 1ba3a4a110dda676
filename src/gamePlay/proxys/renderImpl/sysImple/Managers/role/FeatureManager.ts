import type { Sprite } from '#engine';
import { ManagerBase, RDBinder, RDType, UIStage } from '#game';
import { changeappearancezhuUI } from '#views';

/** The window of looks: portrait, frame, model, chat bubble and title, each on a page of its own. */
export class FeatureManager extends ManagerBase<changeappearancezhuUI> {
  constructor() {
    super(changeappearancezhuUI);
  }

  get view(): changeappearancezhuUI {
    return this._ui;
  }

  protected override boxFor(): Sprite {
    return this._ui.boxContent;
  }

  protected override initPanel(): void {
    const { imgTipBubble, imgTipTitle } = this._ui;
    UIStage.getMe().setFree(this);
    RDBinder.bindRD(imgTipTitle, RDType.TITLE);
    RDBinder.bindRD(imgTipBubble, RDType.BUBBLE);
  }
}
