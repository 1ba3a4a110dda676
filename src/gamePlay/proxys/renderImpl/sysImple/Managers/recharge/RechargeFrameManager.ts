import { PageFrame } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { chongzhiUI } from '#views';

/** The window around all that is sold for money. */
export class RechargeFrameManager extends PageFrame<chongzhiUI> {
  protected override readonly bar = 'tabRecharge';

  constructor() {
    super(chongzhiUI);
  }

  /** Some channels sell jade and nothing else. */
  override refreshTabs(): void {
    super.refreshTabs();
    const { isPureRecharge } = PfApi.getMe();
    this._ui.tabRecharge.visible = !isPureRecharge;
    if (isPureRecharge) this._ui.tabRecharge.selectByTag('recharge');
  }
}
