import type { ICmdCustomizer } from '#game';
import { fromBytes, StrTools } from '#game';
import type { pbEscortSimpleInfo, pbEscortSyncSimpleInfos } from '#netData';

/** A convoy under way, with names to read. */
export type EscortInfo = Omit<pbEscortSimpleInfo, 'assistname' | 'clanname' | 'playername'> & {
  readonly assistname: string;
  readonly clanname: string;
  readonly playername: string;
};

export class RET_ESCORTSIMPLEINFO_CUS implements ICmdCustomizer {
  customizeBody(body: pbEscortSyncSimpleInfos): Omit<pbEscortSyncSimpleInfos, 'infos'> & { infos: EscortInfo[] } {
    const infos = body.infos.map((info) => ({
      ...info,
      playername: StrTools.nameWithZone(fromBytes(info.playername), `${info.playeronlyid}`),
      clanname: fromBytes(info.clanname),
      assistname: fromBytes(info.assistname),
    }));
    return { ...body, infos };
  }
}
