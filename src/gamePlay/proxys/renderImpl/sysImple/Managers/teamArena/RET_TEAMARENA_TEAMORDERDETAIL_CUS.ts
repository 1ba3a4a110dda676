/*
 * Marks the names in both teams' line-ups. Here the name sits in the entry's info, with other
 * field names, hence a marked of its own; an entry without info passes unchanged.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbTeamRaceOrderEntry, pbTeamRaceReturnTeamOrderDetail } from '#netData';

const marked = (entry: pbTeamRaceOrderEntry): pbTeamRaceOrderEntry => {
  const { info } = entry;
  return { ...entry, info: info && { ...info, name: StrTools.nameWithZone(info.name, info.onlyid) } };
};

export class RET_TEAMARENA_TEAMORDERDETAIL_CUS implements ICmdCustomizer {
  customizeBody(order: pbTeamRaceReturnTeamOrderDetail): pbTeamRaceReturnTeamOrderDetail {
    return { ...order, leftInfos: order.leftInfos.map(marked), rightInfos: order.rightInfos.map(marked) };
  }
}
