import { Privilege, PrivilegeInfo, StrTools } from '#game';

const TITLE = 2311; // 建筑加成
/** Its picture ends below the edge of the sheet. */
const GROUND = 730;

/** Sells what eases the life at home, and tells whether the player has it. */
export class HomeLandPrivilege extends Privilege {
  protected override _privilegeIndex = PrivilegeInfo.JIAYUAN;
  protected override _privilegeId = 12;
  protected override readonly ground = 'ui/homeland/homeSite.webp';
  protected override readonly sight = 'ui/homeland/homeHall.webp';

  protected override initPanel(): void {
    super.initPanel();
    this._ui.labTitle.text = StrTools.getLocalText(TITLE);
    this._ui.imgAdptBg.height = GROUND;
  }
}
