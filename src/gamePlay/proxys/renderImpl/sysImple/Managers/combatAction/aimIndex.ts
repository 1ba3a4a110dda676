import { AoeType } from './AoeType';

/** Places 0 to 2 stand in front, 3 to 5 behind them. */
const RANK = 3;

/** The place that a skill for many aims at, by that of its first target; -1 is none. */
export function aimIndex(aoeType: number, index: number): number {
  switch (aoeType) {
    case AoeType.ROW:
      return index < RANK ? 1 : RANK + 1;
    case AoeType.COL:
      return index % RANK;
    case AoeType.TOTAL_FRONT:
      return 0;
    case AoeType.TOTAL_CENTER:
      return 3;
    default:
      return -1;
  }
}
