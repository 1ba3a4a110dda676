import { RTTool } from '#src/game/orv/render/sysTools/utils/RTTool';
import type { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { neighbours } from '../neighbours';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { RaceStatus } from './RaceStatus';
import { SaiChengType } from './SaiChengType';
import { SectRaceStatus } from './SectRaceStatus';
import { ThreeRealmsBaseTpl } from './ThreeRealmsBaseTpl';

const DAY = 86_400_000;
const HOUR = 3_600_000;
const SUNDAY = 7;
const MET = '#3bbf98';
const UNMET = '#d52a29';
/** The same on the dark board of the entrance. */
const UNMET_ON_INK = '#fa5050';
const LINE = 24;
const FULL_DATE = 1027; // &0&年&1&月&2&日
const SHORT_DATE = 1028; // &0&月&1&日
const MOMENT = 1029; // &0&年&1&月&2&日 &3&:&4&:&5&
/** What the button says. */
const Words = {
  ENTER: 1018, // 进入战场
  SIGN_UP: 1019, // 报名
  SIGNED: 1020, // 已报名
} as const;
/** The first condition for signing up; the others follow. */
const CONDITION = 68202000;
const beside = {
  none: 68202010, // 这一季没有赛程了
  rest: 68202011, // 下一场：&0& &1&:00
  restBefore: 68202040, // 下一场：&0& &1&:00，当天&2&:00起报名
  waits: 68202012, // 今天&0&:00至&1&:00报名
  open: 68202013, // &0&:00前可以报名
  signed: 68202014, // 已经报名，&0&:00开战
  qualified: 68202015, // 已经入围，&0&:00开战
  missed: 68202016, // 宗门没有参加这一场
  ready: 68202017, // 各宗正在整队，请尽快布阵
  racing: 68202018, // 战事正酣，快去帮忙
  over: 68202019, // 今天的比赛已经收兵
  noGuild: 68202020, // 先加入一个宗门，再来报名
  crowded: 68202039,
  late: 68202041,
} as const;

interface RaceOfDay {
  readonly type: number;
  readonly tpl: ThreeRealmsBaseTpl;
}

/** A day of races: one, or two of which the second begins later. */
export interface RaceDay {
  readonly id: number;
  readonly week: number;
  /** Its midnight, in ms. */
  readonly timeDate: number;
  readonly timeTxt: string;
  /** 1 Monday to 7 Sunday. */
  readonly day: number;
  readonly data1: RaceOfDay;
  /** The same when there is one alone. */
  readonly data2: RaceOfDay;
  readonly lastInfo: RaceDay | null;
}

interface SignButton {
  readonly text: string;
  readonly mouseEnabled: boolean;
  readonly isGrey: boolean;
  readonly disabled: boolean;
}

const weekdayOf = (date: ServerDate): number => date.weekday || SUNDAY;

/** The races of a season and what the player's guild can do about them, as the clock and the tables say. Nothing is kept. */
export class RaceDays {
  static readonly MIN: number = 1;

  // --- What differs between seasons and practice
  static get MAX(): number {
    return 1;
  }
  static get tpls(): readonly ThreeRealmsBaseTpl[] {
    return [];
  }
  /** Weekdays, 1 Monday to 7 Sunday. */
  static startDayOf({ startTimeDay }: ThreeRealmsBaseTpl): number {
    return startTimeDay;
  }
  static signUpDayOf({ signUptimeDay }: ThreeRealmsBaseTpl): number {
    return signUptimeDay;
  }
  /** For which all guilds can sign up. */
  static get openRace(): number {
    return SaiChengType.SHIYUZHENGBA;
  }

  // --- The clock
  static get now(): number {
    return MyLogicData.data.srvSysSec * 1000;
  }
  static isBefore(time: number): boolean {
    return this.now < time;
  }
  static isSameOrBefore(time: number): boolean {
    return this.now <= time;
  }
  static isAfter(time: number): boolean {
    return this.now > time;
  }
  static isSameOrAfter(time: number): boolean {
    return this.now >= time;
  }

  /** Midnight of a weekday in the week of a time, and in the week so many later. */
  static getTimeByDayAndWeeKTime(time: number, day: number, weeks = 0) {
    const date = Time.toDayjs(time);
    const inWeek = date.addDays(day - weekdayOf(date)).startOfDay();
    return { nowWeekTime: inWeek.ms, nextWeekTime: weeks ? inWeek.addDays(7 * weeks).ms : null };
  }

  /** The week of the season, from 1. */
  static get nowWeek(): number {
    const { raceStartTime } = ThreeRealmsInfo;
    const monday = (time: number): number => this.getTimeByDayAndWeeKTime(time, 1).nowWeekTime;
    const weeks = Math.round((monday(this.now) - monday(raceStartTime)) / (7 * DAY));
    return Math.min(this.MAX, Math.max(this.MIN, weeks + 1));
  }

  static getDateFormatStr(time: number, format = 'yynndd'): string {
    const { date, hour, minute, month, second, year } = Time.toDayjs(time);
    const day = [year, month + 1, date];
    if (format === '/') return day.join('/');
    if (format === 'yynndd') return StrTools.getLocalText(FULL_DATE, day);
    if (format === 'nndd') return StrTools.getLocalText(SHORT_DATE, day.slice(1));
    return StrTools.getLocalText(MOMENT, [...day, hour, minute, second]);
  }

  // --- Races
  static getInfoById(id: number): ThreeRealmsBaseTpl | null {
    return this.tpls.find((row) => row.id === id) ?? null;
  }
  static getNameById(id: number, fallback = '未知赛程'): string {
    return this.getInfoById(id)?.name ?? fallback;
  }
  /** The race that concerns the player's guild. */
  static get race(): ThreeRealmsBaseTpl | null {
    return this.getInfoById(ThreeRealmsInfo.raceID);
  }

  /** The race days of a season, from a time in its first week. */
  static getSaiChengArr(anchor: number): RaceDay[] {
    const days: RaceDay[] = [];
    for (let week = this.MIN; week <= this.MAX; week++)
      for (let day = 1; day <= SUNDAY; day++) {
        const races = this.tpls.filter((row) => this.startDayOf(row) === day && row.weeksArr.includes(`${week}`));
        if (!races.length) continue;
        const [data1, data2 = data1] = races.map((tpl) => ({ type: tpl.id, tpl }));
        const { nextWeekTime, nowWeekTime } = this.getTimeByDayAndWeeKTime(anchor, day, week - this.MIN);
        const timeDate = nextWeekTime ?? nowWeekTime;
        const timeTxt = this.getDateFormatStr(timeDate, 'nndd');
        days.push({ id: week - 1, week, timeDate, timeTxt, day, data1, data2, lastInfo: days.at(-1) ?? null });
      }
    return days;
  }

  static get days(): RaceDay[] {
    return ThreeRealmsInfo.raceStartTime ? this.getSaiChengArr(ThreeRealmsInfo.raceStartTime) : [];
  }

  /** Of `RaceStatus`; null where no phase fits. */
  static get raceStatusSync(): number | null {
    const { now, race } = this;
    if (!race) return RaceStatus.RS_NOTPL;
    if (!this.days.some(({ timeDate }) => now >= timeDate && now - timeDate < DAY)) return RaceStatus.RS_REST;
    const midnight = (day: number): number => this.getTimeByDayAndWeeKTime(now, day).nowWeekTime;
    const day = midnight(this.startDayOf(race));
    const start = day + race.startTimeHour * HOUR;
    if (now >= start + race.time * 1000) return RaceStatus.RS_END;
    if (race.signUptime) {
      const signUp = midnight(this.signUpDayOf(race));
      if (now < signUp + race.signUptimeStartHour * HOUR) return RaceStatus.RS_WAIT_SIGN_UP;
      if (now < signUp + race.signUptimeOverHour * HOUR) return RaceStatus.RS_SIGN_UP;
    } else if (now < day) return null;
    if (now < start) return RaceStatus.RS_WAIT_START;
    return now <= start + race.readyTime * 1000 ? RaceStatus.RS_READY : RaceStatus.RS_RACING;
  }

  /** The next day of the guild's race that hasn't begun, else the one on which it runs; null once the season has no more. */
  private static get _next(): RaceDay | null {
    const { now } = this;
    const { raceID } = ThreeRealmsInfo;
    const days = this.days.filter(({ data1, data2 }) => data1.type === raceID || data2.type === raceID);
    const today = days.find(({ timeDate }) => now >= timeDate && now - timeDate < DAY);
    return days.find((day) => this._startOf(day) > 0) ?? today ?? null;
  }
  /** When that day's races begin, or the later one of them where it stands first; 0 once it has begun. */
  private static _startOf(day: RaceDay | null): number {
    if (!day) return 0;
    const [top, bottom] = [day.data1, day.data2].map(({ tpl }) => day.timeDate + tpl.startTimeHour * HOUR);
    const start = Math.min(top, bottom);
    return this.isSameOrBefore(start) ? start : 0;
  }

  /** Ms until the next race; 0 when that is more than a day. */
  static get timeDownNum(): number {
    const rest = this._startOf(this._next) - this.now;
    return rest > 0 && rest <= DAY ? rest : 0;
  }

  /** When the final begins, in ms; 0 unless it is its day. */
  static get upcomingTime(): number {
    if (this.nowWeek !== this.MAX) return 0;
    const second = this.days.filter(({ week }) => week === this.MAX)[1];
    return second && this.isSameOrAfter(second.timeDate) ? this._startOf(second) : 0;
  }

  // --- Signing up
  static getBaoMingTitleById(id: number): string {
    return StrTools.getLocalText(CONDITION + id);
  }

  /** How the guild stands to a condition. */
  static getBaoMingNumAndColorById(id: number, met = MET, unmet = UNMET) {
    const limit = this.race?.signUpCondArr.find(([condition]) => condition === id)?.[1];
    if (limit === undefined) return { myNum: '0', color: unmet, limitNum: '0' };
    const { AvScore, ClanLev, GuildTaskValPerWeek, nowNum } = neighbours.myClanData;
    const own = [0, ClanLev, nowNum, GuildTaskValPerWeek, AvScore][id] ?? 0;
    const isOverLimited = own >= limit;
    return { myNum: `${own}`, color: isOverLimited ? met : unmet, limitNum: `${limit}`, isOverLimited };
  }

  /** Whether it meets all of them. */
  static get isOverLimited(): boolean {
    const { race } = this;
    return !!race && race.signUpCondArr.every(([id]) => this.getBaoMingNumAndColorById(id).isOverLimited);
  }

  static get baoMingTiaoJianHtml(): string {
    if (!neighbours.myClanData.ClanId) return RTTool.cStr(StrTools.getLocalText(beside.noGuild), UNMET_ON_INK, LINE);
    const lines = (this.race?.signUpCondArr ?? []).map(([id]) => {
      const { color, limitNum, myNum } = this.getBaoMingNumAndColorById(id, MET, UNMET_ON_INK);
      const pieces = [this.getBaoMingTitleById(id), '(', myNum, '/', limitNum, ')'];
      return pieces.map((piece) => RTTool.cStr(piece, color, LINE)).join('');
    });
    return lines.join('<br/>');
  }

  static isBaoMingZiGeById(race: number, needsStatus = true): boolean {
    const { mainInfo } = ThreeRealmsInfo;
    if (race !== this.openRace || !neighbours.myClanData.ClanId || !mainInfo || !this.isOverLimited) return false;
    return !needsStatus || mainInfo.status === SectRaceStatus.SRS_NOT_RACE;
  }

  /** Whether the guild takes part in a race. */
  static isCanSaiZigeById(race: number): boolean {
    const { mainInfo } = ThreeRealmsInfo;
    if (!mainInfo || !neighbours.myClanData.ClanId) return false;
    if (mainInfo.status !== SectRaceStatus.SRS_PROMOTED)
      return race === this.openRace && mainInfo.status === SectRaceStatus.SRS_QUALIFIED;
    return race === mainInfo.raceID && race > SaiChengType.SHIYUZHENGBA && race < SaiChengType.LIANXISAI;
  }

  /** Whether the player has a place in the race: who has left their guild meanwhile still leads their teams. */
  private static get _isIn(): boolean {
    const { status = 0 } = ThreeRealmsInfo.mainInfo ?? {};
    const isAlone = !neighbours.myClanData.ClanId && status >= SectRaceStatus.SRS_QUALIFIED;
    return isAlone || this.isCanSaiZigeById(ThreeRealmsInfo.raceID);
  }

  // --- The button that signs up and enters
  static BTN_STATUS_1 = '';
  static BTN_STATUS_2 = '';
  static BTN_STATUS_3 = '';
  static BTN_STATUS_4 = '';
  static BTN_STATUS_5 = '';

  /** The tables are there. */
  static init(): void {
    const { getLocalText } = StrTools;
    RaceDays.BTN_STATUS_1 = RaceDays.BTN_STATUS_4 = RaceDays.BTN_STATUS_5 = getLocalText(Words.ENTER);
    RaceDays.BTN_STATUS_2 = getLocalText(Words.SIGN_UP);
    RaceDays.BTN_STATUS_3 = getLocalText(Words.SIGNED);
  }

  /** The race may be entered now. */
  static get openGoToTipLimited(): boolean {
    // Most players are in no race, and this is asked each second.
    if (!this._isIn) return false;
    const phase = this.raceStatusSync;
    return phase === RaceStatus.RS_READY || phase === RaceStatus.RS_RACING;
  }

  static get btnSignLab(): SignButton {
    const { raceID } = ThreeRealmsInfo;
    if (this.openGoToTipLimited) return enabled(this.BTN_STATUS_1);
    if (this.isCanSaiZigeById(raceID)) return disabled(this.BTN_STATUS_4);
    if (ThreeRealmsInfo.mainInfo?.status === SectRaceStatus.SRS_SIGN_UP) return disabled(this.BTN_STATUS_3);
    const isOpen = this.raceStatusSync === RaceStatus.RS_SIGN_UP && this.isBaoMingZiGeById(raceID);
    return (isOpen ? enabled : disabled)(this.BTN_STATUS_2);
  }

  /** What comes next for the player's guild. */
  static get btnSignLabHtml(): string {
    const { race } = this;
    const next = this._next;
    const say = (id: number, ...params: (string | number)[]): string => StrTools.getLocalText(id, params);
    if (!race || !next) return say(beside.none);
    const { signUptimeOverHour, signUptimeStartHour, startTimeHour } = race;
    const status = ThreeRealmsInfo.mainInfo?.status;
    const isIn = this._isIn;
    const reasons: Readonly<Record<number, number>> = {
      [SectRaceStatus.SRS_NOT_QUALIFIED]: beside.crowded,
      [SectRaceStatus.SRS_LATE]: beside.late,
    };
    const missed = neighbours.myClanData.ClanId ? (reasons[status ?? 0] ?? beside.missed) : beside.noGuild;
    const asksToday = !!race.signUptime && this.signUpDayOf(race) === this.startDayOf(race);
    switch (this.raceStatusSync) {
      case RaceStatus.RS_WAIT_SIGN_UP:
        return say(beside.waits, signUptimeStartHour, signUptimeOverHour);
      case RaceStatus.RS_SIGN_UP:
        if (missed === beside.noGuild) return say(missed);
        if (status === SectRaceStatus.SRS_SIGN_UP) return say(beside.signed, startTimeHour);
        return say(beside.open, signUptimeOverHour);
      case RaceStatus.RS_WAIT_START:
        return isIn ? say(beside.qualified, startTimeHour) : say(missed);
      case RaceStatus.RS_READY:
        return say(isIn ? beside.ready : missed);
      case RaceStatus.RS_RACING:
        return say(isIn ? beside.racing : missed);
      case RaceStatus.RS_END:
        return say(beside.over);
      default:
        return asksToday
          ? say(beside.restBefore, next.timeTxt, startTimeHour, signUptimeStartHour)
          : say(beside.rest, next.timeTxt, startTimeHour);
    }
  }

  static get isShowBaoMingTiaoJianHtml(): boolean {
    const { mainInfo } = ThreeRealmsInfo;
    return !this._isIn && mainInfo?.status !== SectRaceStatus.SRS_SIGN_UP && !!this.race?.signUpCondArr.length;
  }

  /** The city counts down to the guild's race. */
  static get isShowTimeDownNum(): boolean {
    return this.timeDownNum > 0 && this.isCanSaiZigeById(ThreeRealmsInfo.raceID);
  }
}

const enabled = (text: string): SignButton => ({ text, mouseEnabled: true, isGrey: false, disabled: false });
const disabled = (text: string): SignButton => ({ text, mouseEnabled: false, isGrey: true, disabled: true });

/** All races, in the order of their table. */
export const allRaces = (): readonly ThreeRealmsBaseTpl[] => TplTable.getTbl(ThreeRealmsBaseTpl).getAll();
