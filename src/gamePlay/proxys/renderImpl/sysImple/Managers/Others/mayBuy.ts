import type { Receives } from '#src/game/orv/netconnection/business/Commands';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import type { Cost } from '#src/gamePlay/proxys/logicImpl/Cost';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';

/** Why something can't be had: in words, or as the server would refuse it. */
export type Obstacle = string | readonly [command: keyof Receives, code: number];

/** Says what stands in the way, if anything does. */
export function isBarred(obstacle: Obstacle | false | null | undefined): boolean {
  if (!obstacle) return false;
  if (typeof obstacle === 'string') SendMsgTools.message(obstacle);
  else SendMsgTools.msgByOper(...obstacle);
  return true;
}

/** Permission comes before the price: nobody is sent for more of what would buy them nothing. */
export function mayBuy(obstacle: Obstacle | false | null | undefined, costs: readonly Cost[]): boolean {
  return !isBarred(obstacle) && !MyLogicData.isNotEnough(costs, true);
}
