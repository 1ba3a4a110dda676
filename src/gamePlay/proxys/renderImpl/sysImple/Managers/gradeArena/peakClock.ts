import { PEAK_ROUNDS, PEAK_STATUS, ROUND_STATUS } from './gradeRules';

const MINUTE = 60;
/** From midnight until the first round begins. */
const START = 9 * 60 * MINUTE;
/** Of a round: time to prepare and bet, the fights, and a rest in which all look at the results. */
export const PREPARE = 75 * MINUTE;
const FIGHT = 10 * MINUTE;
const REST = 5 * MINUTE;
const ROUND = PREPARE + FIGHT + REST;

/** Seconds from the peak's first midnight until a round's fights begin; its results are known a little later. */
export const fightsAt = (round: number): number => START + round * ROUND + PREPARE;

export interface PeakNow {
  readonly peakStatu: number;
  readonly peakRound: number;
  readonly roundStatu: number;
  /** Seconds from the peak's first midnight until it goes on; none when it is over. */
  readonly next: number | null;
  /** So many rounds have begun their fights, and so many have ended them. */
  readonly fought: number;
  readonly known: number;
}

/** Where the peak stands, by the seconds since its day began: nothing but the clock decides it. */
export function peakAt(seconds: number): PeakNow {
  const since = seconds - START;
  if (since < 0) {
    const { NONE } = ROUND_STATUS;
    return { peakStatu: PEAK_STATUS.NONE, peakRound: 1, roundStatu: NONE, next: START, fought: 0, known: 0 };
  }
  const at = Math.floor(since / ROUND);
  const round = PEAK_ROUNDS[at];
  const all = PEAK_ROUNDS.length;
  if (!round) {
    const last = PEAK_ROUNDS[all - 1].round;
    return {
      peakStatu: PEAK_STATUS.END,
      peakRound: last,
      roundStatu: ROUND_STATUS.END,
      next: null,
      fought: all,
      known: all,
    };
  }
  const within = since % ROUND;
  const begin = START + at * ROUND;
  const [roundStatu, end] =
    within < PREPARE
      ? [ROUND_STATUS.PREPARE, PREPARE]
      : within < PREPARE + FIGHT
        ? [ROUND_STATUS.FIGHTHING, PREPARE + FIGHT]
        : [ROUND_STATUS.END, ROUND];
  const fought = at + Number(roundStatu !== ROUND_STATUS.PREPARE);
  const known = at + Number(roundStatu === ROUND_STATUS.END);
  return { peakStatu: round.stage, peakRound: round.round, roundStatu, next: begin + end, fought, known };
}
