/*
 * Answers what the entrance, the lists and the map ask about races and seasons, adding season
 * tables and fault reports to the day reckoning of RaceDays. Each overridden getter or method
 * first looks at ThreeRealmsInfo.isPractice and hands over to the practice class if it is set, so
 * callers can keep using this one class. All state is static: flags that panels set, a cache of
 * season parameters filled on first use, and the set of faults already reported.
 */
import { onReset, timer } from '#engine';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { ThreeRealmsFortTpl } from '../forts/ThreeRealmsFortTpl';
import { neighbours } from '../neighbours';
import { ThreeRealmsSeasonParamTpl } from '../seasons/ThreeRealmsSeasonParamTpl';
import type { ParamValue } from '../seasons/ThreeRealmsSeasonParms';
import { ThreeRealmsSeasonParms } from '../seasons/ThreeRealmsSeasonParms';
import { ThreeRealmsSeasonTpl } from '../seasons/ThreeRealmsSeasonTpl';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import type { RaceDay } from './RaceDays';
import { allRaces, RaceDays } from './RaceDays';
import { raceEndOf } from './raceEndOf';
import { SEASON_WEEKS } from './raceRules';
import { SaiChengType } from './SaiChengType';
import { SectRaceStatus } from './SectRaceStatus';
import type { ThreeRealmsBaseTpl } from './ThreeRealmsBaseTpl';
import { ThreeRealmsPracticeOtherData as Practice } from './ThreeRealmsPracticeOtherData';

const HOUR = 3_600_000;
const PRETTY = 2;
/** Ms until a second picture is taken: what was missing may have come. */
const LATE = 1000;

/**
 * The raw table cell is kept beside its parsed form.
 */
interface SeasonParam {
  readonly id: number;
  readonly originValue: string;
  readonly parseValue: ParamValue;
}

/** The races of the season that runs; while practice runs instead, it answers for that. */
export class ThreeRealmsOtherData extends RaceDays {
  /** The entrance panel is open: nobody needs to be invited. */
  static isWillEnterBattle = false;
  /**
   * 1 once the entrance has asked for main info in the present wait for the start, 0 outside that
   * wait. Without it the request would go out at every tick of the panel's timer.
   */
  static reqOverSignUpOverTimeNum = 0;
  /** A replay has been left for the map, and one is being watched. */
  static isFromRecord = false;
  static isFromVideo = false;
  /** How battle records number its fights. */
  static readonly insanceTplCombatType = 49;
  /**
   * Empty means not read yet.
   */
  private static _seasonParamTpls: ReadonlyMap<number, ReadonlyMap<string, SeasonParam>> = new Map();
  /**
   * The panel redraws every second, so a lasting fault would otherwise be sent again each time.
   */
  private static readonly _reported = new Set<string>();

  static override get MAX(): number {
    return ThreeRealmsInfo.isPractice ? Practice.MAX : SEASON_WEEKS;
  }
  /**
   * Season and practice races share one table, so the practice row is left out here.
   */
  static override get tpls(): readonly ThreeRealmsBaseTpl[] {
    return ThreeRealmsInfo.isPractice ? Practice.tpls : allRaces().filter(({ id }) => id !== SaiChengType.LIANXISAI);
  }
  static override get openRace(): number {
    return ThreeRealmsInfo.isPractice ? Practice.openRace : super.openRace;
  }
  static override startDayOf(row: ThreeRealmsBaseTpl): number {
    return ThreeRealmsInfo.isPractice ? Practice.startDayOf(row) : super.startDayOf(row);
  }
  static override signUpDayOf(row: ThreeRealmsBaseTpl): number {
    return ThreeRealmsInfo.isPractice ? Practice.signUpDayOf(row) : super.signUpDayOf(row);
  }
  static override get upcomingTime(): number {
    return ThreeRealmsInfo.isPractice ? Practice.upcomingTime : super.upcomingTime;
  }

  // --- Seasons
  static get seasonTpls(): readonly ThreeRealmsSeasonTpl[] {
    return TplTable.getTbl(ThreeRealmsSeasonTpl).getAll();
  }
  static get juDiantpls(): readonly ThreeRealmsFortTpl[] {
    return TplTable.getTbl(ThreeRealmsFortTpl).getAll();
  }
  static getSeasonInfoById(id: number): ThreeRealmsSeasonTpl | null {
    const { seasonTpls } = ThreeRealmsOtherData;
    return ThreeRealmsInfo.isPractice ? null : (seasonTpls.find(({ seasonId }) => seasonId === id) ?? null);
  }

  /** By season and by the key of the season and the parameter. What a season has of its own counts before what all have. */
  static get seasonParamTpls(): ReadonlyMap<number, ReadonlyMap<string, SeasonParam>> {
    // Practice gets a fresh empty map and leaves the cache as it is for the next season.
    if (ThreeRealmsInfo.isPractice) return new Map();
    ThreeRealmsOtherData._seasonParamTpls = ThreeRealmsOtherData._seasonParamTpls.size
      ? ThreeRealmsOtherData._seasonParamTpls
      : readParams(ThreeRealmsOtherData.seasonTpls);
    return ThreeRealmsOtherData._seasonParamTpls;
  }

  /** Which races of a day concern the player's guild. */
  static isGaoLiangShow({ data1, data2, lastInfo, timeDate, week }: RaceDay, hour = HOUR) {
    const { mainInfo } = ThreeRealmsInfo;
    const { SRS_QUALIFIED, SRS_SIGN_UP } = SectRaceStatus;
    // Without main info the guild counts as neither signed up nor qualified.
    const status = mainInfo?.status ?? -1;
    const isIn = status === SRS_SIGN_UP || status === SRS_QUALIFIED;
    const isLast = week === ThreeRealmsOtherData.MAX;
    // A race is marked from the end of the same part in the previous entry until its own end. If
    // those ends fall on day 7 and day 14, it is marked between them. The first entry has no
    // predecessor, so isFirst decides there instead; orLast keeps the mark after the race has
    // ended.
    const isFor = (part: 'data1' | 'data2', own: RaceDay['data1'], orLast: boolean, isFirst: boolean): boolean => {
      const isBefore = ThreeRealmsOtherData.isBefore(raceEndOf(timeDate, own.tpl, hour));
      if (!lastInfo) return isBefore && isFirst;
      const isNext = ThreeRealmsOtherData.isAfter(raceEndOf(lastInfo.timeDate, lastInfo[part].tpl, hour)) && isBefore;
      return isNext || (orLast && ThreeRealmsOtherData.isAfter(raceEndOf(timeDate, own.tpl, hour)));
    };
    const isOpen = ({ type }: RaceDay['data1']): boolean => type === SaiChengType.SHIYUZHENGBA;
    // The second race is asked first, so a guild entitled to both gets only the bottom mark. At
    // most one of the two is ever true.
    if (ThreeRealmsOtherData.isCanSaiZigeById(data2.type))
      return { top: false, bot: isFor('data2', data2, isLast, !isOpen(data2) || isIn) };
    // Here isFirst is false for SRS_QUALIFIED alone: status 3 gives false, while 1 or 2 gives
    // true. It matters only in the entry without a predecessor.
    if (ThreeRealmsOtherData.isCanSaiZigeById(data1.type))
      return { top: isFor('data1', data1, isLast, !isIn || status === SRS_SIGN_UP), bot: false };
    // A guild entitled to neither race can still be shown the upper one while sign-up for the open
    // race is possible to it, but not in the last week.
    const canSignUp = ThreeRealmsOtherData.isBaoMingZiGeById(SaiChengType.SHIYUZHENGBA, false) && !isLast;
    return { top: canSignUp && isFor('data1', data1, false, !isOpen(data1) || isIn), bot: false };
  }

  // --- Faults: each is reported once
  static override get baoMingTiaoJianHtml(): string {
    const { race } = ThreeRealmsOtherData;
    const text = super.baoMingTiaoJianHtml;
    const { isPractice, raceID } = ThreeRealmsInfo;
    // Reading this getter can send a report: number 1 when there is no race, number 2 when the
    // open race has no conditions to show. The text returned is the inherited one either way.
    if (!race) ThreeRealmsOtherData._report(1, { tpl: null, isPractice, raceID });
    else if (!text && raceID === ThreeRealmsOtherData.openRace) {
      const { id, signUpCond, signUptimeDay } = race;
      ThreeRealmsOtherData._report(2, { tpl: { signUptimeDay, id }, isPractice, signUpCond, raceID });
    }
    return text;
  }

  /**
   * The number makes the title, which serves both as the key against repeats and as the name of
   * the picture.
   */
  private static _report(number: number, state: object): void {
    const title = `baoMingTiaoJianHtml${number}`;
    if (ThreeRealmsOtherData._reported.has(title)) return;
    ThreeRealmsOtherData._reported.add(title);
    const name = `ThreeRealmsOtherData.baoMingTiaoJianHtml 错误日志${number}:`;
    NetUtils.submitErrorInfo(`${name}\n[error]${JSON.stringify(state, null, PRETTY)}`);
    NetUtils.submitErrorImage(title);
    if (number === 2) timer.once(LATE, NetUtils, () => NetUtils.submitErrorImage('错误日志2-延迟截图'));
  }

  /** The way into a race is shut while it runs. */
  static logError(): void {
    const { btnSignLab, race, raceStatusSync } = ThreeRealmsOtherData;
    // Status 0 is RS_REST, so a day of rest ends here as well.
    if (!race || !raceStatusSync || ThreeRealmsOtherData._reported.has('jinrusaichang1')) return;
    const { now } = ThreeRealmsOtherData;
    const day = ThreeRealmsOtherData.getTimeByDayAndWeeKTime(now, ThreeRealmsOtherData.startDayOf(race)).nowWeekTime;
    // Hour 20 adds 72,000,000 ms to the day, and a time of 3600 puts the end 3,600,000 ms after
    // the start.
    const start = day + race.startTimeHour * HOUR;
    const end = start + race.time * 1000;
    // In its last second it is shut already.
    if (now < start || now >= end) return;
    // Noted only once the time has been checked, so calls outside the race don't use up the single
    // report.
    ThreeRealmsOtherData._reported.add('jinrusaichang1');
    const { mainInfo, raceID, raceStartTime } = ThreeRealmsInfo;
    const state = {
      mainInfo,
      nowTime: now,
      openTime: MyLogicData.data.openSrvSec * 1000,
      startTimeStartTime: start,
      startTimeOverTime: end,
      raceStartTime,
      isCanSaiZigeById: ThreeRealmsOtherData.isCanSaiZigeById(raceID),
      ClanId: neighbours.myClanData.ClanId,
      btnSignLab,
    };
    const text = JSON.stringify(state, null, PRETTY);
    NetUtils.submitErrorInfo(`玩家：renderPanel-logError 5-1 数据上报日志:\n[obj]${text}`);
    NetUtils.submitErrorImage('logError');
  }
}

/**
 * Builds one map for each season by going through all rows twice, first for the season's own and
 * then for those of season 0. The Set keeps that order and drops the second pass if the season is
 * itself 0.
 */
function readParams(seasons: readonly ThreeRealmsSeasonTpl[]): Map<number, Map<string, SeasonParam>> {
  const rows = TplTable.getTbl(ThreeRealmsSeasonParamTpl).getFlattenList();
  const keyOf = (season: number, id: number): string => SysRef.bottomViewManager.getSubKey(season, `${id}`);
  return new Map(
    seasons.map(({ seasonId }) => {
      const params = new Map<string, SeasonParam>();
      for (const season of new Set([seasonId, 0]))
        for (const { id, param2, seasonId: own } of rows) {
          // The key takes the season being filled, not the row's own, so shared rows are found
          // under it too. For season 3, a row of season 3 with value 20 is stored first, and the
          // row of season 0 with the same id and value 10 is then skipped.
          const key = keyOf(seasonId, id);
          if (own !== season || params.has(key)) continue;
          params.set(key, { id, originValue: param2, parseValue: ThreeRealmsSeasonParms.parse(id, param2) });
        }
      return [seasonId, params];
    }),
  );
}

// Only the three flags go back to false; the parameter cache and the reported faults outlast a
// reset.
onReset(() => {
  ThreeRealmsOtherData.isWillEnterBattle = ThreeRealmsOtherData.isFromRecord = ThreeRealmsOtherData.isFromVideo = false;
});
