const LOST = 0;
const WON = 1;
const NEITHER = 2;
const LEFT = 0;

/** What a fight came to for one of its sides. */
export function outcomeOf(winside: number, isLeft: boolean): number {
  if (winside === NEITHER) return NEITHER;
  return (winside === LEFT) === isLeft ? WON : LOST;
}
