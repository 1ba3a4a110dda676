/*
 * Wraps what the server last told of a team and reads its values through getters, so replacing
 * data changes them all at once.
 */
import type { Int64 } from '#netData';
import type { SeenTeam } from './messages';

/**
 * Role 77 with team 2 gives "77_2", the key under which teams are stored and looked up.
 */
export const onlyIdOf = (roleID: Int64, teamID = 0): string => `${roleID}_${teamID}`;

/** A team in sight. */
export class RoleData {
  /** On which side it stands, by `QueueType`. */
  currQueue = 0;
  /**
   * Kept apart from fortId, which follows data.
   */
  currFortId = 0;
  isMoving = false;

  constructor(public data: SeenTeam) {}

  get onlyId(): string {
    return onlyIdOf(this.data.roleID, this.data.teamID);
  }
  get roleId(): Int64 {
    return this.data.roleID;
  }
  get teamId(): number {
    return this.data.teamID;
  }
  get fortId(): number {
    return this.data.strongholdID;
  }
  get status(): number {
    return this.data.status;
  }
  get sectID(): Int64 {
    return this.data.sectID;
  }
  get roleName(): string {
    return this.data.nickName;
  }
  get captain(): SeenTeam['captain'] {
    return this.data.captain;
  }
}
