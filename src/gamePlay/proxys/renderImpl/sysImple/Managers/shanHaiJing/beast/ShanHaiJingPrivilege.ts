/*
 * Shuts the offer once SysRef.shanHaiJing counts as explored, besides whatever reasons the base
 * class has for it.
 */
import { Privilege, PrivilegeInfo, SysRef } from '#game';

/** Sells the privilege of the travel. */
export class ShanHaiJingPrivilege extends Privilege {
  protected override _privilegeIndex = PrivilegeInfo.Shanhai;
  protected override readonly ground = 'ui/shanhaijing/seasView1.webp';

  override get isShut(): boolean {
    return super.isShut || SysRef.shanHaiJing.isExplored;
  }
}
