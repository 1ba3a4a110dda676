import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbWGFFightInfo, pbWGFQueryMyLog, pbWGFQueryVersusInfo } from '#netData';

/** Players carry the mark of their server. */
const marked = (fights: readonly pbWGFFightInfo[]): pbWGFFightInfo[] =>
  fights.map((fight) => ({
    ...fight,
    playerinfos: fight.playerinfos.map((side) => ({
      ...side,
      playername: StrTools.nameWithZone(side.playername, side.playeronlyid),
    })),
  }));

export class REQ_REC_CUS implements ICmdCustomizer {
  customizeBody(body: pbWGFQueryMyLog): pbWGFQueryMyLog {
    return { ...body, fightinfos: marked(body.fightinfos) };
  }
}

export class REQ_SCHEDULE_CUS implements ICmdCustomizer {
  customizeBody(body: pbWGFQueryVersusInfo): pbWGFQueryVersusInfo {
    return { ...body, fightinfos: marked(body.fightinfos) };
  }
}
