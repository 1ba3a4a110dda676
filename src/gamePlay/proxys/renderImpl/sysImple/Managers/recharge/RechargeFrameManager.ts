import { PageFrame, UIStage } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { PfApi } from '#src/pf/PfApi';
import { chongzhiUI } from '#views';

/** The window around all that is sold for money. */
export class RechargeFrameManager extends PageFrame<chongzhiUI> {
  protected override readonly bar = 'tabRecharge';

  constructor() {
    super(chongzhiUI);
  }

  /** The window that lacks jade stays below. */
  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFree(this);
  }

  /** Launches of that version ask nobody to pay. */
  protected override get hasDots(): boolean {
    return LoginInfo.varsiontype !== '1';
  }

  /** Some channels sell jade and nothing else. */
  override refreshTabs(): void {
    super.refreshTabs();
    const { isPureRecharge } = PfApi.getMe();
    this._ui.tabRecharge.visible = !isPureRecharge;
    if (isPureRecharge) this._ui.tabRecharge.selectByTag('recharge');
  }
}
