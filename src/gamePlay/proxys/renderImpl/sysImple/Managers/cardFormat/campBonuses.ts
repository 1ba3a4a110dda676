/** Heroes of this camp count for every other one. */
const CHAOS = 6;

export interface CampBonus {
  readonly camp: number;
  readonly reqNum: number;
}

/** Heroes of a line-up that count for a camp; `camps` has one entry for each hero. */
export const countOf = (camps: readonly number[], camp: number): number =>
  camps.filter((each) => each === camp || each === CHAOS).length;

export const isEarned = ({ camp, reqNum }: CampBonus, camps: readonly number[]): boolean =>
  countOf(camps, camp) >= reqNum;

/** The camp that most heroes of a line-up count for; null without heroes. */
export function strongestCamp(camps: readonly number[]): number | null {
  const [first = null] = [...new Set(camps)].sort(
    (a, b) => Number(a === CHAOS) - Number(b === CHAOS) || countOf(camps, b) - countOf(camps, a),
  );
  return first;
}

/** What a hero has of its camp's bonuses. One of chaos has those of the camp that most others are of. */
export function earnedBy<T extends CampBonus>(rows: readonly T[], camps: readonly number[], camp: number): T[] {
  const all = rows.filter((row) => row.camp !== CHAOS).map((row) => row.camp);
  const own = camp === CHAOS ? all.reduce((a, b) => (countOf(camps, b) > countOf(camps, a) ? b : a)) : camp;
  return rows.filter((row) => row.camp === own && isEarned(row, camps));
}
