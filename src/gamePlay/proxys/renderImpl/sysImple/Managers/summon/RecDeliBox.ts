/*
 * Shows the offer's box on the right tab and fills it with the first reward and the progress
 * towards it. The caller says which tab is chosen and hands in the info; when that is missing,
 * refresh may ask for it and leaves the box as it was.
 */
import type { zhaohuanUI } from '#views';
import type { RecDeliInfo } from './neighbours';
import { neighbours } from './neighbours';

/** The offer of the day, beside the bell that it goes with. */
export class RecDeliBox {
  constructor(private readonly _ui: zhaohuanUI) {
    _ui.boxRecDeli.on('click', this, () => neighbours.recDeliManager?.openBySrvDay());
  }

  /** Without info it may ask for it. */
  refresh(isRightTab: boolean, info: RecDeliInfo | null, isSend: boolean): void {
    const { _ui } = this;
    const { recDeliManager: offers } = neighbours;
    _ui.boxRecDeli.visible = isRightTab && (offers?.isShow() ?? false);
    if (!_ui.boxRecDeli.visible) return;
    if (!info) {
      // A caller that only changes the tab leaves isSend false, so turning tabs sends nothing.
      if (isSend) offers?.sendRpc();
      return;
    }
    const { currRecNum, labRecDeliTip, tpl } = info;
    if (tpl?.rwd0.length) {
      _ui.boxRecDeliItem.dataSource = tpl.rwd0[0];
      _ui.boxRecDeliItem.canOperate = false;
      _ui.labRecDeliTotle.text = _ui.labRecDeliNum.text = `${currRecNum}`;
      _ui.labRecDeliTotle2.text = `${tpl.param1}`;
    }
    _ui.labRecDeliTip.text = labRecDeliTip;
    _ui.labRecDeliTip.visible = labRecDeliTip !== '';
    // The tip takes the place of both counters: either it has text, or they show.
    _ui.hboxTotle.visible = _ui.hboxNum.visible = labRecDeliTip === '';
  }
}
