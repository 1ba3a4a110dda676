import { single } from '#src/kelto/framework/single';
import { PfApi } from '#src/pf/PfApi';
import { denglu6UI } from '#welkViews';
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
