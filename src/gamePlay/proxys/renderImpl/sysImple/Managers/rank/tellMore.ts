import { MyLogicData, SysRef } from '#game';
import type { Int64 } from '#netData';
import { neighbours } from './neighbours';

/** Who somebody in a ranking is: a player, or a robot of the arena. */
export function tellMore(playerId: Int64, botid = 0): void {
  const robot = botid ? neighbours.arenaManager?.getTpl(botid) : null;
  if (robot) neighbours.partnerPanel?.showRobot(robot);
  else if (Number(playerId) && `${playerId}` !== `${MyLogicData.roleOnlyId}`)
    SysRef.othersManager.reqTargetInfo(playerId);
}
