/*
 * Passes the turns of the player's walk on to the map, on top of what other actors do. While there
 * is no map the commands are skipped, but running and standing still work.
 */
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { AvatarScene } from '../AvatarScene';
import { PlayerRole } from './PlayerRole';
import { RoleType } from './RoleType';

/** The player's own. It tells the map where it goes. */
export class MasterRole extends PlayerRole {
  override readonly roleType = RoleType.MASTER;

  override headFor(pos: Place): void {
    super.headFor(pos);
    OrvRender.orvMap?.handleLogicCommand('checkSendMove2Server', { tmpID: this.tmpID, pos });
  }

  override chooseWay(): void {
    OrvRender.orvMap?.handleAvatarCommand('checkMove2MouseDir');
  }

  override endWay(): void {
    // The map hears of the stop and the mark of the destination goes before the figure stands.
    OrvRender.orvMap?.handleAvatarCommand('roleStopMove');
    AvatarScene.getMe().showMasterDestEffect(false);
    super.endWay();
  }
}
