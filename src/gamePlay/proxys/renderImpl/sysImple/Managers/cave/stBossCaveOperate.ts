/*
 * Reworks a nest message before it is used: fighters are sorted and renamed in copies, so the
 * received body stays as it was.
 */
import { StrTools } from '#game';
import type { pbMonsterNestOperate } from '#netData';

/** Those who have done most come first, with the mark of their server. */
export class stBossCaveOperate {
  customizeBody(body: pbMonsterNestOperate): pbMonsterNestOperate {
    if (!body.showboss) return body;
    // Missing damage counts as 0, so damages of 5, none and 9 come out as 9, 5, none.
    const info = body.showboss.info
      .toSorted((a, b) => Number(b.damage?.damage ?? 0) - Number(a.damage?.damage ?? 0))
      .map((fighter) => {
        if (!fighter.info) return fighter;
        const { onlyId, szName } = fighter.info;
        return { ...fighter, info: { ...fighter.info, szName: StrTools.nameWithZone(szName, onlyId) } };
      });
    return { ...body, showboss: { ...body.showboss, info } };
  }
}
