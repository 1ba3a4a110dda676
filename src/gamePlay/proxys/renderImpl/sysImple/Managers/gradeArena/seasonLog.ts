/*
 * Keeps the record of one season: noLog makes a blank one, and logFight folds a fight into the
 * object it is given. Grade, points and place are overwritten, while the maxima never fall.
 */
import type { Contestant } from '#sample';
import { toBytes } from '#sample';
import type { GradeRivals } from './GradeRivals';
import type { Log } from './GradeSeasons';

/**
 * Grades start at 1. The empty OpFightPower sums to 0, so the first foe with any power is
 * remembered.
 */
export const noLog = (seasonIndex: number): Log => ({
  seasonIndex,
  curGrade: 1,
  hisMaxGrade: 1,
  curScore: 0,
  hisMaxScore: 0,
  winCount: 0,
  totalCount: 0,
  maxWinCount: 0,
  seqWinCount: 0,
  maxDamage: 0,
  seasonRank: 0,
  OpFightPower: [],
});

/** A fight, and where the player stands after it. */
interface Fought {
  readonly win: boolean;
  readonly harm: number;
  readonly foe: Contestant;
  /** As the player reads it. */
  readonly foeName: string;
  readonly grade: number;
  readonly points: number;
  readonly place: number;
}

/** Writes a fight into a season's log, which also remembers the strongest foe. */
export function logFight(
  log: Log,
  { foe, foeName, grade, harm, place, points, win }: Fought,
  rivals: GradeRivals,
): void {
  // A defeat ends the run: after three wins, another win gives 4, a loss 0.
  const seqWinCount = win ? (log.seqWinCount ?? 0) + 1 : 0;
  Object.assign(log, {
    curGrade: grade,
    curScore: points,
    seqWinCount,
    seasonRank: place,
    hisMaxGrade: Math.max(log.hisMaxGrade ?? 1, grade),
    hisMaxScore: Math.max(log.hisMaxScore ?? 0, points),
    winCount: (log.winCount ?? 0) + Number(win),
    totalCount: (log.totalCount ?? 0) + 1,
    maxWinCount: Math.max(log.maxWinCount ?? 0, seqWinCount),
    maxDamage: Math.max(Number(log.maxDamage), Math.round(harm)),
  });
  const powers = rivals.powersOf(foe.person);
  // Leaves before any foe field is written, so they all describe one foe; on a tie the earlier foe
  // stays.
  if (sumOf(powers) <= sumOf(log.OpFightPower)) return;
  Object.assign(log, {
    OpLevel: foe.person.level,
    OpHeadId: rivals.lookOf(foe.person),
    opheadframe: foe.person.frame,
    OpFightPower: powers,
    OpName: toBytes(foeName),
    opScore: foe.points,
  });
}

/**
 * A missing list counts as 0.
 */
const sumOf = (powers: readonly unknown[] = []): number =>
  powers.reduce<number>((total, power) => total + Number(power), 0);
