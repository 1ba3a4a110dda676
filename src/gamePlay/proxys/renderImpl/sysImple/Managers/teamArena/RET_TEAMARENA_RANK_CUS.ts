/*
 * Marks the names of the ranking and keeps its order, so places in the list still hold.
 */
import type { ICmdCustomizer } from '#game';
import type { pbTeamRaceReturnRankData } from '#netData';
import { marked } from './RET_TEAMARENA_MAINUI_CUS';

export class RET_TEAMARENA_RANK_CUS implements ICmdCustomizer {
  customizeBody({ rankInfo }: pbTeamRaceReturnRankData): pbTeamRaceReturnRankData {
    return { rankInfo: rankInfo.map(marked) };
  }
}
