/*
 * Asks the host on a '2.47' notice whether its shop can be used and sets the entrance button
 * accordingly; opening leads to the host's shop in place of a panel.
 */
import { BtnID, ManagerBase, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

const OPEN = 200;

/** The channel's own shop: its button leads out of the game. */
export class PfStoreManager extends ManagerBase {
  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '2.47': () =>
        PfApi.getMe().isPfStoreAv(({ status }) =>
          SysRef.actEntranceManager.setBtnState(BtnID.PF_STORE, status === OPEN, this),
        ),
    });
  }

  override openMe(): boolean {
    PfApi.getMe().showPFStore();
    return true;
  }
}
