import type { AttrPair } from '#game';
import { AttrType, linesOf, ModelBox, TipsBase } from '#game';
import { shenqijihuotishiUI } from '#views';

interface Look {
  readonly name: string;
  /** Its model. */
  readonly iconId: number;
  readonly attr: readonly AttrPair[];
}

/** A new look of the main character. Any tap closes it. */
export class RelicFashionActPanel extends TipsBase<shenqijihuotishiUI, Look> {
  constructor() {
    super(shenqijihuotishiUI);
  }

  showActived(look: Look): void {
    this.open(look);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.on('click', this, this.closeMe);
  }

  protected override renderInfo(): void {
    const { attr, iconId, name } = this._info;
    const { boxModel, labName, listAttr } = this._ui;
    labName.text = name;
    boxModel.getComponent(ModelBox).show(iconId);
    listAttr.array = linesOf(AttrType.getRoundAttrs(attr));
  }
}
