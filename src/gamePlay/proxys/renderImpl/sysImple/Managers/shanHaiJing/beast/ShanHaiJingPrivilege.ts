import { Privilege, PrivilegeInfo } from '#game';

/** Sells the privilege of the travel. */
export class ShanHaiJingPrivilege extends Privilege {
  protected override _privilegeIndex = PrivilegeInfo.Shanhai;
  protected override readonly ground = 'ui/shanhaijing/seasView1.webp';
}
