/*
 * Puts the supreme of each camp into that camp's own cell, and null into the cell of a camp that
 * has none.
 */
import type { stCampSupremeInfo } from '#netData';
import type { SupremeTopInfoCell } from './SupremeTopInfoCell';

interface Boxes {
  readonly boxCamp0: SupremeTopInfoCell;
  readonly boxCamp1: SupremeTopInfoCell;
  readonly boxCamp2: SupremeTopInfoCell;
  readonly boxCamp4: SupremeTopInfoCell;
  readonly boxCamp5: SupremeTopInfoCell;
}
export type Supremes = ReadonlyMap<number, stCampSupremeInfo>;

/** Each camp has its place. */
export function showSupremes({ boxCamp0, boxCamp1, boxCamp2, boxCamp4, boxCamp5 }: Boxes, supremes: Supremes): void {
  // The index is the camp number; null holds place 3, so that camp 4 still meets boxCamp4.
  for (const [camp, box] of [boxCamp0, boxCamp1, boxCamp2, null, boxCamp4, boxCamp5].entries())
    if (box) box.dataSource = supremes.get(camp) ?? null;
}
