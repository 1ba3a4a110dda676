import { PlayerRole } from './PlayerRole';
import { RoleType } from './RoleType';

/** A player's figure in a panel. */
export class PlayerUIRole extends PlayerRole {
  override readonly roleType = RoleType.PLAYER_UI;

  protected override initOverHead(): void {}
  protected override initShadow(): void {}
}
