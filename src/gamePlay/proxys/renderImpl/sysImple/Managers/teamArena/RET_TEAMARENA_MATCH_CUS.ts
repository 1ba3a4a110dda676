/*
 * Marks the names of both teams, in their order. Both lists must be there; an empty one stays
 * empty.
 */
import type { ICmdCustomizer } from '#game';
import type { pbTeamRaceReturnMatchResult } from '#netData';
import { marked } from './RET_TEAMARENA_MAINUI_CUS';

export class RET_TEAMARENA_MATCH_CUS implements ICmdCustomizer {
  customizeBody({ leftInfos, rightInfos }: pbTeamRaceReturnMatchResult): pbTeamRaceReturnMatchResult {
    return { leftInfos: leftInfos.map(marked), rightInfos: rightInfos.map(marked) };
  }
}
