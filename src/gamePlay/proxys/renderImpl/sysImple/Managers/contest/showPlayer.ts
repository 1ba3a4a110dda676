import type { Int64 } from '#netData';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { SysRef } from '../../SysRef';

/** Shows who somebody in a ranking is. Nobody has to look at themselves. */
export function showPlayer(id: Int64 = 0): void {
  if (Number(id) && `${id}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(id);
}
