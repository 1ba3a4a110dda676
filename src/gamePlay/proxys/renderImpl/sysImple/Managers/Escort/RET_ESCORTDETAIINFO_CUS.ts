import type { ICmdCustomizer } from '#game';
import { fromBytes, StrTools } from '#game';
import type { pbEscortDetailInfo, pbEscortSyncDetailInfo } from '#netData';

/** A convoy from near by, with names to read. */
export type EscortDetail = Omit<pbEscortDetailInfo, 'assistname' | 'clanname' | 'playername'> & {
  readonly assistname: string;
  readonly clanname: string;
  readonly playername: string;
};

export class RET_ESCORTDETAIINFO_CUS implements ICmdCustomizer {
  customizeBody({ askeronlyid, detailInfo }: pbEscortSyncDetailInfo): {
    askeronlyid: pbEscortSyncDetailInfo['askeronlyid'];
    detailInfo: EscortDetail | null;
  } {
    return { askeronlyid, detailInfo: detailInfo && named(detailInfo) };
  }
}

function named(info: pbEscortDetailInfo): EscortDetail {
  const helper = fromBytes(info.assistname);
  return {
    ...info,
    playername: StrTools.nameWithZone(fromBytes(info.playername), `${info.playeronlyid}`),
    clanname: fromBytes(info.clanname),
    assistname: Number(info.assistonlyid) > 0 ? StrTools.nameWithZone(helper, `${info.assistonlyid}`) : helper,
  };
}
