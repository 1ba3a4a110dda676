import { denglu6UI } from '#welkViews';
import { single } from '../../../kelto/framework/single';
import { PfApi } from '../../../pf/PfApi';
import { BootPanel } from './BootPanel';

/** Whom to write to about a forgotten password. */
export class PwdHelpPanel extends BootPanel<denglu6UI> {
  static getMe(): PwdHelpPanel {
    return single(PwdHelpPanel);
  }

  constructor() {
    super(() => new denglu6UI());
  }

  protected override initPanel(view: denglu6UI): void {
    view.btnConfirm.on('click', this, this.closeMe);
    view.btnCopy1.on('click', this, () => PfApi.getMe().copyStr(view.labQQ1.text));
    view.btnCopy2.on('click', this, () => PfApi.getMe().copyStr(view.labQQ2.text));
  }
}
