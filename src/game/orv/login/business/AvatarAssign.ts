import type { stLoginRole } from '#netData';
import { AvatarLoginVO } from './AvatarLoginVO';

/** The roles of the account. */
export class AvatarAssign {
  readonly avatarLoginVO = new AvatarLoginVO();
  roles: readonly stLoginRole[] = [];
  curChosenIndex = 0;

  setCanSelectAvatarList(roles: readonly stLoginRole[]): void {
    this.roles = roles;
  }

  /** The last role that was made on this server. */
  roleOf(serverID: number): stLoginRole | null {
    return this.roles.findLast((role) => role.nOrigSvrID === serverID) ?? null;
  }

  /** The looks of a new role. */
  getTestFeature() {
    return { sex: 0, job: 0, hair: 0, dwFacdid: 0, weapon: 0 };
  }
}
