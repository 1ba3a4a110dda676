/*
 * Presents a new skin with a sound, its name, its model and its attributes. showPanel stores the
 * arrival before it opens the view, because afterOpen fills everything from _info and does nothing
 * without it.
 */
import type { Card } from '#game';
import { AttrType, EventSoundRes, linesOf, ManagerBase, ModelBox, SysRef, UIStage } from '#game';
import { shenqijihuotishiUI } from '#views';
import type { CardFeatureTpl } from './CardFeatureTpl';

interface Arrival {
  readonly fashion: CardFeatureTpl;
  readonly card: Card;
}

/** A skin that the player has just got. Any tap closes it. */
export class FashionAniPanel extends ManagerBase<shenqijihuotishiUI> {
  private _info: Arrival | null = null;

  constructor() {
    super(shenqijihuotishiUI);
  }

  showPanel(info: Arrival): void {
    this._info = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _info: info, _ui } = this;
    if (!info) return;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
    const { attrs, modelUI, name } = info.fashion;
    _ui.labName.text = name;
    _ui.boxModel.getComponent(ModelBox).show(modelUI);
    // These are the attributes of the table row itself; the level of the skin plays no part here.
    _ui.listAttr.array = linesOf(AttrType.getRoundAttrs(attrs));
  }
}
