/*
 * Sets the old and the new rank side by side, with the growth of each attribute and the free gifts
 * that the reward track adds.
 */
import type { PassRow } from '#game';
import { TipsBase } from '#game';
import { jueweijinshengUI } from '#views';
import type { JueweiTpl } from './JueweiTpl';

interface Rise {
  readonly oldTpl: JueweiTpl;
  readonly newTpl: JueweiTpl;
  /** What its reward track has for the new rank. */
  readonly rewardInfo: PassRow | null;
}

/** The player has a higher rank. Any tap closes it. */
export class JueweiUpTip extends TipsBase<jueweijinshengUI, Rise> {
  constructor() {
    super(jueweijinshengUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.on('click', this, this.closeMe);
  }

  protected override renderInfo(): void {
    const { newTpl, oldTpl, rewardInfo } = this._info;
    const { _ui } = this;
    _ui.imgOld.resID = oldTpl.res;
    _ui.imgNew.resID = newTpl.res;
    _ui.labOld.text = oldTpl.name;
    _ui.labNew.text = newTpl.name;
    // Goes by the new rank's attributes: one that the old rank lacks counts up from 0.
    _ui.listAttr.array = newTpl.attrArr.map(({ type, value }) => ({
      type,
      value: oldTpl.attrOf(type),
      nextValue: value,
    }));
    _ui.labReward.visible = !!rewardInfo;
    // Without a reward row the list is emptied, so nothing stays from an earlier opening.
    _ui.listReward.array = rewardInfo?.tpl.free ?? [];
  }
}
