import { BtnID, ManagerBase, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

/** The channel's service for players who pay much: its button leads out of the game. */
export class SvipManager extends ManagerBase {
  showMe(): void {
    SysRef.actEntranceManager.setBtnState(BtnID.ST_SVIP, true, this);
  }

  override openMe(): boolean {
    PfApi.getMe().showSvipPrivilege();
    return true;
  }
}
