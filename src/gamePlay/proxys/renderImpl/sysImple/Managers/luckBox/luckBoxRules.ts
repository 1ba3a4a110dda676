/** Global parameter: the hour from which on the box stands open. */
export const FROM = 474; // 幸运盒每日几点开始
/** Global parameter: the hour at which it closes. */
export const UNTIL = 475; // 幸运盒每日几点结束
/** Global parameter: its price by the recharge table. */
export const PRICE = 477;
/** Global parameters: boxes for each of the three gifts. */
export const STEPS = [1309, 1310, 1311] as const; // 幸运盒第一档累计奖励要求的次数、幸运盒第二档累计奖励要求的次数、幸运盒第三档累计奖励要求的次数
export const ITEMS = 5;
/** What "2.164" tells of the box. */
export const BoxAsk = { TAKE: 0, OPENED: 1 } as const;

const HOUR = 3_600_000;
/** Ms after the hour has struck. */
const LATER = 500;

/** Ms from a time of the day until the box comes or goes. */
export function untilNextCheck(now: number, from: number, until: number): number {
  const hour = now < from * HOUR ? from : now < until * HOUR ? until : 24 + from;
  return hour * HOUR - now + LATER;
}

export interface Step {
  /** Boxes that it takes. */
  readonly need: number;
  readonly isDue: boolean;
  readonly isGot: boolean;
}

/** The gifts, for so many boxes taken, and so many of them rewarded. */
export const stepsOf = (needs: readonly number[], taken: number, rewarded: number): readonly Step[] =>
  needs.map((need) => ({
    need,
    isDue: taken >= need && need > rewarded,
    isGot: taken >= need && need <= rewarded,
  }));

/** How much of a bar is full whose steps stand at `places`, 0 to 1. */
export function filledBar(needs: readonly number[], taken: number, places: readonly number[], width: number): number {
  let filled = 0;
  let before = 0;
  let start = 0;
  for (const [i, need] of needs.entries()) {
    const part = Math.min(1, Math.max(0, taken - before) / (need - before));
    filled += (places[i] - start) * part;
    if (part < 1) break;
    [before, start] = [need, places[i]];
  }
  return Math.floor((filled / width) * 100) / 100;
}
