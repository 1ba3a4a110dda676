/*
 * Turns messages of the arena into what its screens can read, mainly by decoding names that come
 * as bytes and adding the server's mark to them. Each class takes a decoded body and returns a
 * copy with only those fields replaced; the feature ties the classes to their commands. The
 * exported types are derived from what the methods return, so they follow any change made here.
 */
import { fromBytes, pbFightResultCus, StrTools } from '#game';
import type {
  CenterArenaBetInfo,
  CenterArenaFightReportRet,
  CenterArenaFightResult,
  CenterArenaMyFight,
  CenterArenaPeakCell,
  CenterArenaPeakDashen,
  CenterArenaPeakGroup,
  CenterArenaSideInfo,
} from '#netData';

/**
 * A side that is null stays null, so whoever reads a cell has to reckon with that.
 */
const sideOf = (side: CenterArenaSideInfo | null) =>
  side && { ...side, szName: StrTools.nameWithZone(fromBytes(side.szName), side.playeronlyID) };

/** Names to read on both sides, each with the mark of its server. */
const named = <T extends Pick<CenterArenaPeakCell, 'left' | 'right'>>(who: T) => ({
  ...who,
  left: sideOf(who.left),
  right: sideOf(who.right),
});

export type ArenaSide = NonNullable<ReturnType<typeof sideOf>>;
/**
 * Naming the cell's type here keeps all its fields; without it the result would know only left and
 * right, to which T is bound.
 */
export type PeakCell = ReturnType<typeof named<CenterArenaPeakCell>>;

/** The pairings of a stage. */
export class RET_CENTERARENAPEAKGROUP_CUS {
  customizeBody({ info }: CenterArenaPeakGroup) {
    return { info: info.map((cell) => named(cell)) };
  }
}

export class MyFightCus {
  customizeBody({ cell }: CenterArenaMyFight) {
    return { cell: cell && named(cell) };
  }
}

export class BetInfoCus {
  customizeBody({ info, ...bet }: CenterArenaBetInfo) {
    return { ...bet, info: info && named(info) };
  }
}

export type BetInfo = ReturnType<BetInfoCus['customizeBody']>;

export class ReportsCus {
  customizeBody({ info, ...body }: CenterArenaFightReportRet) {
    return { ...body, info: info.map((report) => named(report)) };
  }
}
export type ArenaReport = ReturnType<ReportsCus['customizeBody']>['info'][number];

/** The best of the peak. */
export class DashenCus {
  customizeBody({ info, ...body }: CenterArenaPeakDashen) {
    return {
      ...body,
      info: info.map((who) => ({ ...who, name: StrTools.nameWithZone(fromBytes(who.name), who.onlyid) })),
    };
  }
}
export type TopPlayers = ReturnType<DashenCus['customizeBody']>;

/** The fights of a match, in their order. */
export class MatchResultCus {
  customizeBody({ fightresult, ...match }: CenterArenaFightResult) {
    const cus = new pbFightResultCus();
    return { ...match, fightresult: fightresult.map((fight) => cus.customizeBody(fight)) };
  }
}
export type MatchResult = ReturnType<MatchResultCus['customizeBody']>;
