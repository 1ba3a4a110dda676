/*
 * Runs the pass window of the event: its close button leads back to the hub it was given, and its
 * red dot is passed on.
 */
import type { PointerInput } from '#engine';
import type { ManagerBase } from '#game';
import { RDBinder, RewardBaseManager, RewardType } from '#game';
import { kaoshangnianshouUI } from '#views';
import { Dot } from './hubRules';

/** The pass of the lucky beast. */
export class FuRuiNianShouRewardManager extends RewardBaseManager {
  constructor(
    mainType: number,
    RdType: number,
    private readonly _hub: ManagerBase,
  ) {
    super(mainType, RdType, RewardType.FURUINIANSHOU, _hub, kaoshangnianshouUI);
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    if (event.target === this._ui.btnClose) this._hub.openMe();
  }

  /**
   * The same state goes out under two ids, the pass's own RdType and Dot.PASS; sending just one
   * would leave the other dot stale.
   */
  protected override sendRed(isOn: boolean): void {
    RDBinder.sendTip(this, this.RdType, isOn);
    RDBinder.sendTip(this, Dot.PASS, isOn);
  }
}
