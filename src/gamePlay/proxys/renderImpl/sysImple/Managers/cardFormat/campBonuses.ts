/** Heroes of this camp count for every other one. */
const CHAOS = 6;

interface Bonus {
  readonly camp: number;
  readonly reqNum: number;
}

/** Heroes of a line-up that count for a camp; `camps` has one entry for each hero. */
export const countOf = (camps: readonly number[], camp: number): number =>
  camps.filter((each) => each === camp || each === CHAOS).length;

export const isEarned = ({ camp, reqNum }: Bonus, camps: readonly number[]): boolean => countOf(camps, camp) >= reqNum;

/** The camp that most heroes of a line-up count for; null without heroes. */
export function strongestCamp(camps: readonly number[]): number | null {
  const [first = null] = [...new Set(camps)].sort(
    (a, b) => Number(a === CHAOS) - Number(b === CHAOS) || countOf(camps, b) - countOf(camps, a),
  );
  return first;
}
