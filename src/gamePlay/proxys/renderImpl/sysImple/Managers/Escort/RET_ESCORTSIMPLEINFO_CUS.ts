import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbEscortSimpleInfo, pbEscortSyncSimpleInfos } from '#netData';

/** A convoy under way, with names to read. */
export type EscortInfo = Omit<pbEscortSimpleInfo, 'assistname' | 'clanname' | 'playername'> & {
  readonly assistname: string;
  readonly clanname: string;
  readonly playername: string;
};

const text = new TextDecoder();

export class RET_ESCORTSIMPLEINFO_CUS implements ICmdCustomizer {
  customizeBody(body: pbEscortSyncSimpleInfos): Omit<pbEscortSyncSimpleInfos, 'infos'> & { infos: EscortInfo[] } {
    const infos = body.infos.map((info) => ({
      ...info,
      playername: StrTools.nameWithZone(text.decode(info.playername), `${info.playeronlyid}`),
      clanname: text.decode(info.clanname),
      assistname: text.decode(info.assistname),
    }));
    return { ...body, infos };
  }
}
