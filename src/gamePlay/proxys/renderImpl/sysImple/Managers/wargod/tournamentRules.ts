import { MapActType } from '../Others/MapActType';
import { FightType } from '../video/FightType';

export const ACT = MapActType.WARGOD_BATTLE;
export const FIGHT = FightType.WARGOD_BATTLE;
/** The tournament is fought with the ladder's line-up. */
export const LINE_UP = 10;
/** Days and seconds of a season; global parameters that say when each fight stage begins, and how long all can bet in a round. */
export const DAYS = 28;
export const SEASON = DAYS * 24 * 3600;
export const BEGINS = [526, 527, 528, 529, 530] as const; // 武神坛赛季开始后多少秒选拔阶段结束、武神坛赛季开始后多少秒第二阶段结束、武神坛赛季开始后多少秒第三阶段结束、武神坛赛季开始后多少秒第四阶段结束、武神坛赛季开始后多少秒第五阶段结束
export const BETTING = 535; // 武神坛每轮开始后倒计时的秒数
/** Global parameter: the most coins of a bet. */
export const MOST_BET = 516;
/** Global parameter: the most fights of a round to bet on. */
export const MOST_FIGHTS = 517;
/** Global parameter: what a won bet pays in ten-thousandths. */
export const ODDS = 518;
export const WHOLE = 10_000;

/** Main stages: fights from `SELECTION` on in odd ones, breaks between them. */
export const Stage = {
  NONE: 0,
  NEAR: 1,
  READY: 2,
  SELECTION: 3,
  GROUPS: 5,
  BRACKETS: 7,
  FINALS: 9,
  SUPREME: 11,
  OVER: 12,
};
/** Parts of a round: all bet, then they fight and nobody knows more, then it is decided. */
export const SubPeriod = { BET: 1, FIGHT: 2, DONE: 3 } as const;

/** Seconds of a round. */
export const ROUND = 8 * 3600;
/** Seconds of its fights. */
export const FIGHTING = 3600;

interface GodTime {
  /** One of `Stage` or a break between two. */
  readonly period: number;
  /** From 1 within its stage; 0 in breaks. */
  readonly round: number;
  readonly sub: number;
  /** Seconds since the season began at which the round did. */
  readonly since: number;
  /** Rounds that have begun, and those that are fought, over all stages. */
  readonly drawn: number;
  readonly fought: number;
}

/** Where the tournament stands so many seconds after its season began; `rounds` are those of each fight stage. */
export function godTime(
  seconds: number,
  begins: readonly number[],
  rounds: readonly number[],
  betting: number,
): GodTime {
  const phase = begins.findLastIndex((begin) => seconds >= begin);
  if (phase < 0) {
    const period = seconds * 2 < begins[0] ? Stage.NEAR : Stage.READY;
    return { period, round: 0, sub: 0, since: 0, drawn: 0, fought: 0 };
  }
  const before = rounds.slice(0, phase).reduce((sum, count) => sum + count, 0);
  const passed = seconds - begins[phase];
  const round = Math.floor(passed / ROUND);
  const all = before + rounds[phase];
  if (round >= rounds[phase])
    return { period: Stage.SELECTION + 2 * phase + 1, round: 0, sub: 0, since: 0, drawn: all, fought: all };
  const inRound = passed - round * ROUND;
  const sub = inRound < betting ? SubPeriod.BET : inRound < betting + FIGHTING ? SubPeriod.FIGHT : SubPeriod.DONE;
  const drawn = before + round + 1;
  return {
    period: Stage.SELECTION + 2 * phase,
    round: round + 1,
    sub,
    since: begins[phase] + round * ROUND,
    drawn,
    fought: drawn - Number(sub === SubPeriod.BET),
  };
}
