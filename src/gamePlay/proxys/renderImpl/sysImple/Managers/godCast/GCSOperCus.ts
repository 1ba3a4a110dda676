import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbClanDispatchOperate } from '#netData';

/** Guild mates carry the mark of their server. */
export class GCSOperCus implements ICmdCustomizer {
  customizeBody(body: pbClanDispatchOperate): pbClanDispatchOperate {
    const list = body.list.map((entry) => ({
      ...entry,
      playername: StrTools.nameWithZone(entry.playername, entry.playerid),
    }));
    return { ...body, list };
  }
}
