/*
 * Unpacks the fights of a message one for one and in order, with a new pbFightResultCus for each
 * result. A fight without a result stays without one and keeps its bEnd.
 */
import type { FightResult, ICmdCustomizer } from '#game';
import { pbFightResultCus } from '#game';
import type { pbTeamRaceReturnFightResult } from '#netData';

/** A fight of a match; the last one says so. */
export interface TeamFight {
  readonly result: FightResult | null;
  readonly bEnd: boolean;
}

export class FightListCus implements ICmdCustomizer {
  customizeBody({ infos }: pbTeamRaceReturnFightResult): { readonly infos: readonly TeamFight[] } {
    return {
      infos: infos.map(({ bEnd, result }) => ({
        bEnd,
        result: result && new pbFightResultCus().customizeBody(result),
      })),
    };
  }
}
