import { Privilege, PrivilegeInfo, StrTools } from '#game';

const TITLE = 2311; // 建筑加成

/** Sells what eases the life at home, and tells whether the player has it. */
export class HomeLandPrivilege extends Privilege {
  protected override _privilegeIndex = PrivilegeInfo.JIAYUAN;
  protected override _privilegeId = 12;

  protected override initPanel(): void {
    super.initPanel();
    this._ui.labTitle.text = StrTools.getLocalText(TITLE);
  }
}
