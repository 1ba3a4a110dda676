/** What one draw can give, and how often of all. */
export interface Chance {
  readonly item: number;
  readonly count: number;
  /** Against the sum of all chances. */
  readonly weight: number;
}

/** One of the chances; `random` is from 0 up to 1. */
export function draw(chances: readonly Chance[], random: number): Chance {
  let rest = random * chances.reduce((sum, { weight }) => sum + weight, 0);
  for (const chance of chances) {
    rest -= chance.weight;
    if (rest < 0) return chance;
  }
  return chances[chances.length - 1];
}
