import { BtnID, ManagerBase, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

/** The channel's customer service: its button leads out of the game. */
export class ServiceManager extends ManagerBase {
  protected override initManager(): void {
    this.follow({
      '2.47': () => SysRef.actEntranceManager.setBtnState(BtnID.SERVICE, PfApi.getMe().canService, this),
    });
  }

  override openMe(): boolean {
    PfApi.getMe().navi2Service();
    return true;
  }
}
