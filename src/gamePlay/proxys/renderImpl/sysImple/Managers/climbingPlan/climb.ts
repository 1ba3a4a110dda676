import type { ActivityMainTpl, ActivitySubTpl } from '#game';

/** A day of the climb. */
export interface RiseDay {
  readonly tpl: ActivityMainTpl;
  readonly open: boolean;
  readonly tip: boolean;
}

/** Something to do or to buy on a day. */
export interface RiseTask {
  readonly tpl: ActivitySubTpl;
  /** For sale. */
  readonly special: boolean;
  /** Shows how far it has come. */
  readonly special1: boolean;
  readonly pro: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A gift for so many points. */
export interface RiseTier {
  readonly tpl: ActivitySubTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly isFinishRwd: boolean;
  /** Its place on the way up, from 0. */
  readonly step: number;
  /** The first one that the points don't reach. */
  readonly isNext: boolean;
}

const FOR_SALE = 2;

const isSet = (bits: number, subID: number): boolean => ((bits >>> (subID - 1)) & 1) === 1;

interface Bits {
  readonly canAwardBit: number;
  readonly awardedBit: number;
}

export function taskOf(tpl: ActivitySubTpl, { awardedBit, canAwardBit }: Bits, pro: number): RiseTask {
  const special = tpl.insideId === FOR_SALE;
  return {
    tpl,
    special,
    special1: !special && tpl.subID !== 1,
    pro,
    canGet: (special && tpl.param1 === 0) || isSet(canAwardBit, tpl.subID),
    hasGet: isSet(awardedBit, tpl.subID),
  };
}

export function tiersOf(rows: readonly ActivitySubTpl[], bits: Bits, points: number): RiseTier[] {
  const next = rows.find(({ param1 }) => points < param1);
  return rows.map((tpl, step) => ({
    tpl,
    step,
    isNext: tpl === next,
    isFinishRwd: step === rows.length - 1,
    canGet: points >= tpl.param1 || isSet(bits.canAwardBit, tpl.subID),
    hasGet: isSet(bits.awardedBit, tpl.subID),
  }));
}

/**
 * How much of the bar is full, 0 to 1. Gifts stand at equal distances; before the first lies `lead` of a distance more,
 * or less.
 */
export function fillOf(points: number, goals: readonly number[], lead = 0): number {
  const share = 1 / (lead + goals.length);
  let before = 0;
  let fill = 0;
  for (const [i, goal] of goals.entries()) {
    const part = i ? share : share * (1 + lead);
    if (points < goal) return Math.min(1, fill + (part * (points - before)) / (goal - before));
    fill += part;
    before = goal;
  }
  return Math.min(1, fill);
}
