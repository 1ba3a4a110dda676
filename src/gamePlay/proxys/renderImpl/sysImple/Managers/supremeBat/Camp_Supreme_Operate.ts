/*
 * Rewrites the answers to the contest's requests before panels read them, so that names come with
 * the server's mark. The kind of answer in `operate` decides where the names are found: among the
 * supremes, in the pairings of the bracket, or in the ranking. The body is changed in place and
 * handed back.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbCampSupremeOperate, pbFightBriefingPlayer } from '#netData';
import { SupremeAsk } from './supremeRules';

const mark = (player: pbFightBriefingPlayer | null | undefined): void => {
  if (player) player.name = StrTools.nameWithZone(player.name, player.onlyid);
};

/** Whoever it tells of carries the mark of their server. */
export class Camp_Supreme_Operate implements ICmdCustomizer {
  customizeBody(body: pbCampSupremeOperate): pbCampSupremeOperate {
    // A failed request passes as it came.
    if (body.ret) return body;
    if (body.operate === SupremeAsk.SupremeInfo)
      for (const { info } of body.supremeinfo?.supreme ?? [])
        if (info) info.szName = StrTools.nameWithZone(info.szName, info.onlyId);
    if (body.operate === SupremeAsk.BattleMap)
      for (const { briefing } of battlesOf(body)) {
        mark(briefing?.leftPlayer);
        mark(briefing?.rightPlayer);
      }
    if (body.operate === SupremeAsk.Rank) for (const player of body.rankinfo?.player ?? []) mark(player);
    return body;
  }
}

/**
 * Flattens stages, then rounds, then battles into one list and keeps their order.
 */
const battlesOf = ({ stageinfo }: pbCampSupremeOperate) =>
  stageinfo.flatMap(({ roundinfo }) => roundinfo.flatMap(({ battleinfo }) => battleinfo));
