/** What players can do in a round. */
export const CupPeriod = { PREPARE: 0, BET: 1, FIGHT: 2 } as const;

export interface CupTime {
  /** From 0, over all stages. */
  readonly round: number;
  /** One of `CupPeriod`. */
  readonly period: number;
  /** Seconds from the beginning until the period ends. */
  readonly ends: number;
}

/** Where a tournament of so many rounds stands, by the seconds since it began; null when it doesn't run. */
export function cupAt(seconds: number, rounds: number, periods: readonly number[]): CupTime | null {
  const length = periods.reduce((sum, each) => sum + each, 0);
  const round = Math.floor(seconds / length);
  if (round < 0 || round >= rounds) return null;
  let ends = round * length;
  const period = periods.findIndex((each) => {
    ends += each;
    return seconds < ends;
  });
  return { round, period, ends };
}
