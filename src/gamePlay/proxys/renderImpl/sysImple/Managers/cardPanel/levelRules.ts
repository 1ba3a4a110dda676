import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';

/** What the player can pay for at once. */
export interface LevelUps {
  readonly time: number;
  /** Of both currencies. */
  readonly sum1: number;
  readonly sum2: number;
  /** What the player has of them. */
  readonly type1: number;
  readonly type2: number;
}

/** Ranks end; a hero of any of them has the cap of its stars. */
export const ANY_RANK = 99;

/** How high a hero may rise now. Levels that its star tasks have won come once all ranks of its star are there. */
export function levelCap(highest: (rank: number) => number, rank: number, won: number): number {
  const ofStar = highest(ANY_RANK);
  const ofRank = highest(rank);
  return ofRank < ofStar ? ofRank : ofStar + won;
}

/** Levels that one tap raises at most. */
const MOST = 5;

/** `costOf` gives both costs of reaching a level, or nothing beyond the last one. */
export function affordableLevels(
  level: number,
  cap: number,
  costOf: (level: number) => readonly AttrPair[] | undefined,
  has: (currency: number) => number,
): LevelUps | null {
  let ups: LevelUps | null = null;
  let sum1 = 0;
  let sum2 = 0;
  for (let time = 1; time <= MOST; time++) {
    const costs = costOf(level + time);
    if (!costs || level + time > cap) break;
    const [type1, type2] = [0, 1].map((i) => (costs[i] ? has(costs[i].type) : 0));
    sum1 += costs[0]?.value ?? 0;
    sum2 += costs[1]?.value ?? 0;
    if (sum1 > type1 || sum2 > type2) break;
    ups = { time, sum1, sum2, type1, type2 };
  }
  return ups?.sum1 ? ups : null;
}

/** Levels done of those between two ranks. */
export function rankProgress(
  level: number,
  begin: number,
  end: number,
): { readonly done: number; readonly of: number } {
  const of = Math.max(1, end - begin);
  return { done: Math.min(of, Math.max(0, level - begin)), of };
}
