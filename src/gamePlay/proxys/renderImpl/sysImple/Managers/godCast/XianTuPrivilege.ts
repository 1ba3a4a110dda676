/*
 * Gives the shared privilege panel the index, id, background and title of one privilege, and
 * leaves all other behaviour to Privilege.
 */
import { Privilege, PrivilegeInfo, StrTools } from '#game';

const TITLE = 1159; // 天柱特权

/** Sells the privilege of the divine pillar. */
export class XianTuPrivilege extends Privilege {
  protected override _privilegeIndex = PrivilegeInfo.XianTu;
  protected override _privilegeId = 13;
  protected override readonly ground = 'ui/modes/pillarHall.webp';

  protected override initPanel(): void {
    super.initPanel();
    this._ui.labTitle.text = StrTools.getLocalText(TITLE);
  }
}
