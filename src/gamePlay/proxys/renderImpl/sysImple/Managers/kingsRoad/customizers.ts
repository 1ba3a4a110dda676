import { FightRetCus, fromBytes, pbFightBriefingCus, StrTools } from '#game';
import type {
  stReturnDuanweiBattleBriefing,
  stReturnDuanweiBattleLog,
  stReturnDuanweiBattleResult,
  stReturnDuanweiTopRank,
} from '#netData';

/** The fight of a result. */
export class RET_CHLG_CUS extends FightRetCus<stReturnDuanweiBattleResult> {}

/** Names in records, with the marks of their servers. */
export class INFO_CHLG_RCD_CUS {
  customizeBody(body: stReturnDuanweiBattleLog) {
    const info = body.info.map(({ left, right, ...fight }) => ({ ...fight, left: named(left), right: named(right) }));
    return { ...body, info };
  }
}

/** Both players of a fight, with the marks of their servers. */
export class INFO_CHLG_SUM_CUS {
  customizeBody(body: stReturnDuanweiBattleBriefing) {
    const { briefinginfo } = body;
    return { ...body, briefinginfo: briefinginfo && new pbFightBriefingCus().customizeBody(briefinginfo) };
  }
}

/** The best of a season, each with the mark of their server. */
export class INFO_TOP_PLAYER_CUS {
  customizeBody(body: stReturnDuanweiTopRank) {
    return { ...body, infos: body.infos.map(named).filter((info) => info !== null) };
  }
}

type Named = { readonly szName: Uint8Array; readonly zoneid: number };

const named = <T extends Named>(who: T | null) =>
  who && { ...who, szName: StrTools.nameAppendZone(fromBytes(who.szName), who.zoneid) };

export type FoughtBattle = ReturnType<RET_CHLG_CUS['customizeBody']>;
export type FoughtSide = NonNullable<ReturnType<INFO_CHLG_RCD_CUS['customizeBody']>['info'][number]['left']>;
export type LadderFight = ReturnType<INFO_CHLG_RCD_CUS['customizeBody']>['info'][number];
export type TopPlayer = ReturnType<INFO_TOP_PLAYER_CUS['customizeBody']>['infos'][number];
