/*
 * Puts names in a ranking message through StrTools.nameWithZone, copying entries instead of
 * changing them.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbOverlordPagodaRank, pbOverlordPagodaRankInfo } from '#netData';

const withServer = (entry: pbOverlordPagodaRankInfo): pbOverlordPagodaRankInfo => ({
  ...entry,
  szname: StrTools.nameWithZone(entry.szname, entry.onlyId),
});

/** Names in the ranking tell which server a player is of. */
export class pbOverlordPagodaReturnRankCus implements ICmdCustomizer {
  /**
   * A missing myInfo stays missing; infos must be an array, though it may be empty.
   */
  customizeBody({ infos, myInfo }: pbOverlordPagodaRank): pbOverlordPagodaRank {
    return { myInfo: myInfo && withServer(myInfo), infos: infos.map(withServer) };
  }
}
